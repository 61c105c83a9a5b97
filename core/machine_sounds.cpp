/*
 * Applies one Audio operation, passed as a member function pointer, to the three sound ids held in
 * the state, so that pausing, resuming and stopping reach the same set.
 */
#include "core/machine_sounds.h"

#include "core/game_state.h"
#include "engine/audio.h"

namespace game {
namespace {

void tellMachines(void (Audio::*what)(int)) {
    for (const int sound : {state().soundply, state().soundautofood, state().soundtapfood}) (audio().*what)(sound);
}

}  // namespace

void PauseSound() { tellMachines(&Audio::pause); }
void ResumeSound() { tellMachines(&Audio::resume); }
void StopSound() { tellMachines(&Audio::stop); }

}  // namespace game
