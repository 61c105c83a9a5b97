// Pauses, resumes or stops the sounds of the current kitchen's cookers, drink machine and side machine.
#pragma once

namespace game {

void PauseSound();
void ResumeSound();
void StopSound();

}  // namespace game
