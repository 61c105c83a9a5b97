/*
 * Builds a menu button and a column of five items, all registered with one TapButtons, which
 * receives the presses and releases. The items start hidden, and a tap on the menu button flips
 * the visibility of each. Three items report an alert to the owner, the other two open a screen
 * directly.
 */
#include "screens/header_menu.h"

#include "core/screens.h"
#include "engine/pictures.h"

namespace game {

HeaderMenu::HeaderMenu(const std::function<void(AlertKind)>& open) {
    Sprite* menu = addButton("BT_menu.png", {75, 559});
    buttons_.add(menu, [this, menu] {
        buttons_.animate(menu);
        toggle();
    });
    // Each lambda copies `open`: the parameter is a reference, and a tap comes long after the
    // constructor has returned.
    addItem("BT_rate_us.png", 462, [open] { open(RateUsAlert); });
    addItem("BT_daily_bonus.png", 366, [open] { open(DailyBonusAlert); });
    addItem("BT_settings.png", 266, [open] { open(SettingsAlert); });
    addItem("BT_world.png", 166, [] { openScreen(screens().worldChoice, slowFade); });
    addItem("BT_home.png", 66, [] { openScreen(screens().title, slowFade); });
}

Sprite* HeaderMenu::addButton(const std::string& file, Point at) {
    Sprite* button = addSprite(file, onScreen(at));
    button->scale = state().minscale;
    return button;
}

void HeaderMenu::addItem(const std::string& file, float y, TapButtons::Act act) {
    Sprite* item = addButton(file, {72, y});
    item->visible = false;
    items_.push_back(item);
    buttons_.add(item, [this, item, act = std::move(act)] { buttons_.animate(item, act); });
}

void HeaderMenu::toggle() {
    for (Sprite* item : items_) item->visible = !item->visible;
}

}  // namespace game
