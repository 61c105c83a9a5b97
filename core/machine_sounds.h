// The sounds of a kitchen's machines go on until they are told otherwise: the cooking, the drink machine and the side
// machine, by the ids that the kitchen keeps in the shared state.
#pragma once

namespace game {

void PauseSound();
void ResumeSound();
void StopSound();

}  // namespace game
