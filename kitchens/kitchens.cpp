#include "kitchens/kitchens.h"

#include "core/screens.h"
#include "kitchens/burger/burger.h"

namespace game {

void registerKitchens() { screens().kitchen[1] = Burger::createScene; }

}  // namespace game
