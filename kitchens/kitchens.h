// Makes the restaurants' kitchens known to the boards that open them.
#pragma once

namespace game {

void registerKitchens();

}  // namespace game
