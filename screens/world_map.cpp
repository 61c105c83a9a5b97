/*
 * Builds a scrolling map from a MapRecord and leads from it to the level screens. The houses and
 * signs hang on the first background tile, directly or through a house, and so scroll with it.
 * Whether a house is open is worked out from the keys once, when the map is built, and later taps
 * go by that result. checkSchedule() runs in each frame and uses saved flags, one of them written
 * by World_SubSelection, to celebrate a newly opened restaurant once.
 */
#include "screens/world_map.h"

#include <string>

#include "core/music.h"
#include "core/progress.h"
#include "core/screens.h"
#include "engine/audio.h"
#include "engine/pictures.h"
#include "engine/saved_values.h"
#include "engine/text_format.h"
#include "popups/all_alert.h"
#include "screens/screen.h"
#include "screens/selection_header_btn.h"

namespace game {
namespace {

constexpr float reach = 4087;  // how far the map can be scrolled, in units of the 1024 x 768 layout

}  // namespace

// Keeps a reference to the record, so the record must outlive the map. The frame check is
// registered last, since it uses the header, the view and the houses.
WorldMap::WorldMap(const MapRecord& record) : record_(record) {
    state().WorldNo = record.world;
    clearScreenFlags();
    state().isKeyAnimation = false;
    startMusic("level_bgm.mp3");
    header_ = add(std::make_unique<Selection_Header_Btn>(), Selection_Header_Btn::zOrder);
    addStrip();
    for (const auto& addDecoration : record.decorations) addDecoration(strip_);
    for (int restaurant = 1; restaurant <= 5; ++restaurant) addHouse(restaurant);
    everyFrame("checkSchedule", [this] { checkSchedule(); });
}

void WorldMap::addStrip() {
    auto tile = [this](int number) { return format("wa%d_bg_%d.png", record_.world, number); };
    const Point view = onScreen(1024, 768);
    view_ = add(std::make_unique<ScrollView>(Size{view.x, view.y}, Size{onScreen(1024 + reach, 0).x, view.y},
                                             ScrollView::Direction::horizontal));
    strip_ = addBackground(view_->content(), tile(1));
    // Tile i has its centre at 1024 * i - 512, so tile 2 sits at 1536, one tile's width to the
    // right of the first.
    for (int i = 2; i <= 5; ++i) strip_->addSprite(tile(i), {1024.0f * static_cast<float>(i) - 512, 384});
}

void WorldMap::addHouse(int restaurant) {
    const MapRestaurant& place = record_.restaurants.at(restaurant - 1);
    const int world = record_.world;
    House& house = houses_.at(restaurant);
    house.open = restaurant == 1 || keys(restaurant - 1) >= restaurantKeyCount;

    house.picture = strip_->addSprite(format("wa%d_house_%d.png", world, restaurant), place.house);
    addRoofFood(house.picture, world, restaurant, place.food);
    // Invisible, but still there for taps: this picture serves as the hit area of the house.
    addWayIn(strip_, format("wa%d_dummy_%d.png", world, restaurant), place.hitArea, restaurant)->opacity = 0;
    strip_->addSkeleton("butterfly", place.butterfly, 2)->play("butterfly_1", true);
    if (!house.open) house.picture->addSprite("level_lock.png", house.picture->centre());
    if (house.open && keys(restaurant) < restaurantKeyCount)
        addWayIn(strip_, "wa1_open_button.png", place.openSign, restaurant);
    addKeySign(restaurant);
}

// An open restaurant shows its own keys; a locked one shows the keys of all restaurants before it.
void WorldMap::addKeySign(int restaurant) {
    const House& house = houses_.at(restaurant);
    // With 25 keys in restaurant 1 and 10 in restaurant 2, the locked restaurant 3 shows 35/50.
    const int held = house.open ? keys(restaurant) : keysUpTo(record_.world, restaurant - 1);
    const int wanted = house.open ? restaurantKeyCount : restaurantKeyCount * (restaurant - 1);
    Sprite* sign = addWayIn(house.picture, house.open ? "map_key_sign_open.png" : "map_key_sign_locked.png",
                            {house.picture->size().width / 2, 20}, restaurant);
    const TextStyle style{.size = 30, .colour = {255, 255, 255}, .outline = 2, .outlineColour = {60, 30, 0}};
    sign->addLabel(format("%d/%d", held, wanted), style, {sign->size().width * 0.6f, sign->size().height / 2});
}

int WorldMap::keys(int restaurant) const { return restaurantKeys(record_.world, restaurant); }

Sprite* WorldMap::addWayIn(Node* on, const std::string& file, Point at, int restaurant) {
    return view_->addButton(on, file, at, [this, restaurant] { visit(restaurant); });
}

void WorldMap::visit(int restaurant) {
    if (header_->alertUp()) return;
    if (houses_.at(restaurant).open) {
        audio().play("home_tap.mp3");
        state().MainLevelNumber = restaurant;
        openScreen(screens().levels);
        return;
    }
    // For restaurant 4 these become 3 and 75; they are set before the pop-up opens.
    state().FindKeyNo = restaurant - 1;
    state().LockKeyLevelNo = restaurantKeyCount * (restaurant - 1);
    openAlert(this, UnlockKeyAlert);
}

void WorldMap::checkSchedule() {
    const int restaurant = state().MainLevelNumber;
    const std::string celebrated = format("IsAllLevelDoneAlert2%d_%d", record_.world, restaurant);
    if (saved().getBool(format("IsAllLevelDoneAlert1_%d_%d", record_.world, restaurant)) &&
        !saved().getBool(celebrated)) {
        // Saved before the celebration, because this check runs in each frame and would start it
        // again. Restaurant 5 is marked too, but has no next house to scroll to.
        saved().setBool(celebrated, true);
        if (restaurant < 5) celebrateOpening(restaurant + 1);
    }
    // The saved flag may stay set, so allDoneShown_ keeps the pop-up from opening again while this
    // map exists.
    if (saved().getBool("isAllLevelDone") && !allDoneShown_ && !header_->alertUp()) {
        allDoneShown_ = true;
        openAlert(this, ResetAlert);
    }
}

void WorldMap::celebrateOpening(int restaurant) {
    const std::string firstLevel = format("LevelValue%d_%d_%d", record_.world, restaurant, 1);
    // Raises the value from 0 to 1 and leaves progress that is already there.
    if (saved().getInt(firstLevel) == 0) saved().setInt(firstLevel, 1);

    constexpr float inView[] = {1236, 2064, 2928, 3828};  // scroll offsets that show restaurants 2 to 5
    // Works for restaurants 2 to 5, as the table has no others: for restaurant 3, offset 2064 of
    // 4087 gives about 50.5 percent.
    view_->scrollToPercent(100 * inView[restaurant - 2] / reach);
    Sprite* house = houses_.at(restaurant).picture;
    // Runs on strip_, the parent of the house, so the action doesn't outlive the picture that it
    // points to.
    strip_->run(sequence(wait(1), playSound("unlock_food.mp3"), call([house] {
                             house->addParticles("Level1_Particle.plist", house->centre())->globalZ = 1;
                         })));
}

bool WorldMap::onKeyReleased() {
    if (!header_->alertUp()) openScreen(screens().title, slowFade);
    return true;
}

}  // namespace game
