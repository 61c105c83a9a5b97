// Makes the kitchenware shops known to the screens that open them.
#pragma once

namespace game {

void registerShops();

}  // namespace game
