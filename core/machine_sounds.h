// Pauses, resumes or stops the looping sounds of the current kitchen: cooking, drink machine and side machine.
#pragma once

namespace game {

void PauseSound();
void ResumeSound();
void StopSound();

}  // namespace game
