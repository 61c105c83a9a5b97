/*
 * Fills the table of screens with functions that create them, so no screen is built here. The
 * kitchens are registered first, then the general screens.
 */
#include "screens/register_screens.h"

#include "core/screens.h"
#include "restaurants/open_restaurants.h"
#include "screens/loading_screen.h"
#include "screens/main_screen.h"
#include "screens/world_map.h"
#include "screens/world_selection.h"
#include "screens/world_sub_selection.h"

namespace game {

void registerScreens() {
    registerKitchens();
    Screens& all = screens();
    all.loading = LoadingScreen::createScene;
    all.title = MainScreen::createScene;
    all.worldChoice = World_Selection::createScene;
    // Entry 0 is empty so that the world number, 1 to 3, is the index.
    all.map = {nullptr, W1_Selection::createScene, W2_Selection::createScene, W3_Selection::createScene};
    all.levels = World_SubSelection::createScene;
}

}  // namespace game
