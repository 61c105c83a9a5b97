// Draws pictures of the game to look at. For each restaurant: its shop and its kitchen on three levels, at the moment
// of a stage at which the most different things are on the screen. Then every screen and every pop-up.
#include <sys/wait.h>
#include <unistd.h>

#include <cstdio>
#include <cstdlib>
#include <set>

#include "core/economy.h"
#include "core/progress.h"
#include "core/restaurant.h"
#include "engine/files.h"
#include "engine/text_format.h"
#include "engine/view.h"
#include "popups/board.h"
#include "restaurants/open_restaurants.h"
#include "screens/register_screens.h"
#include "tests/harness/cook.h"

namespace game {
namespace {

struct Scenery {
    int level;
    int stage;  // one that goes on when food burns or a customer leaves angry
    int goods;
};
constexpr Scenery sceneries[] = {{1, 1, 1}, {11, 3, 2}, {24, 3, 3}};

// How many different things there are to look at.
std::size_t variety(const Kitchen& kitchen, const Cook& cook) {
    const auto kinds = [](const auto& things, auto kind) {
        std::set<int> found;
        for (const auto& thing : things) found.insert(static_cast<int>(thing.*kind));
        return found.size();
    };
    return 2 * kinds(kitchen.dishes->plates(), &Plate::food) + 2 * kinds(kitchen.dishes->cookers(), &Cooker::state) +
           kinds(kitchen.drinks->glasses(), &Glass::state) +
           (kitchen.sides ? kinds(kitchen.sides->slots(), &SideSlot::state) : 0) + cook.wanted().size();
}

// More than anybody ordered, so that plates fill up and some of it burns.
void makeTooMuch(Play& play, const Kitchen& kitchen, int step) {
    const DishLine& line = *kitchen.dishes;
    const auto tapOneOf = [&](const auto& stations) {
        if (!stations.empty()) play.tap(stations[static_cast<std::size_t>(step / 3) % stations.size()].figure);
    };
    play.tap(line.RawTray());
    if (kitchen.sides) play.tap(kitchen.sides->machine().node());
    if (step % 3 == 0 && line.BaseTray()) play.tap(line.BaseTray());
    if (step % 3 == 1) tapOneOf(line.cookers());
    if (step % 3 == 2) tapOneOf(line.toppings());
    if (step % 4 == 0) tapOneOf(line.plates());
}

// Plays so many steps, or until the stage ends, and tells at which one most was to be seen.
int playKitchen(Play& play, const KitchenRecord& record, const Scenery& scenery, int steps) {
    play.step = longestFrameStep;
    Cook::buyEverything(record, scenery.goods);
    Kitchen* kitchen = Cook::startStage(play, record, scenery.level, scenery.stage);
    Cook cook(play, *kitchen);
    int best = 0;
    std::size_t most = 0;
    for (int step = 1; step <= steps && kitchen->playing() && !kitchen->stage.stopped(); ++step) {
        makeTooMuch(play, *kitchen, step);
        if (step % 3 == 0) cook.tapNext();
        play.pass(1);
        if (const std::size_t now = variety(*kitchen, cook); now > most) {
            most = now;
            best = step;
        }
    }
    return best;
}

bool save(const std::string& file) {
    const bool saved = savePhoto(file);
    std::printf("%s%s\n", file.c_str(), saved ? "" : " can't be written");
    return saved;
}

bool drawKitchen(const KitchenRecord& record, const Scenery& scenery, const std::string& file) {
    constexpr int steps = 150;
    const int best = playKitchen(*std::make_unique<Play>(), record, scenery, steps);
    Play play;
    playKitchen(play, record, scenery, best);
    return save(file);
}

bool drawShop(const OpenRestaurant& shown, const std::string& file) {
    Play play;
    const Restaurant& owner = restaurant(shown.record->kitchenNo);
    Cook::buyEverything(*shown.record, 2);
    saved().setInt(format("WhichLevel%d_%d", owner.world(), owner.number()), 25);
    Cook::openShop(play, *shown.record, shown.shop);
    play.pass(3);  // the boxes of what has just become open fly off
    return save(file);
}

bool drawRestaurant(const OpenRestaurant& shown, const std::string& start) {
    bool saved = drawShop(shown, start + "shop.png");
    for (const Scenery& scenery : sceneries)
        saved &= drawKitchen(*shown.record, scenery, format("%s%d.png", start, scenery.level));
    return saved;
}

// A player who has reached level 12 of the first restaurant.
void startHalfway() {
    registerScreens();
    saved().setInt("StoreDate", localTime().day);
    saved().setBool("isToadayBonus", true);  // the daily present would open on every screen
    saved().setInt("TotalLife", 3);
    loadEconomy();
    saved().setInt("WhichLevel1_1", 12);
    saved().setInt("KeyValue1_1", 11);
    saved().setInt("LevelValue1_1_12", 2);
    saved().setInt("LevelStarValue1_1_12", 1);
    for (int level = 1; level < 12; ++level) {
        saved().setInt(format("LevelValue1_1_%d", level), 4);
        saved().setInt(format("LevelStarValue1_1_%d", level), 3);
    }
    state().LevelNumber = state().Getno = 12;
    state().SubLevelNumber = 2;
    state().TotalLocalCoin = 1640;
    state().DoneTargetValue = 780;
    state().LockKeyLevelNo = restaurantKeyCount;
    state().FindKeyNo = 1;
}

bool drawScreen(const SceneMaker& maker, const std::string& file, int swipes = 0) {
    Play play;
    startHalfway();
    play.show(maker());
    play.pass(4);
    while (swipes-- > 0) play.drag({1023, 100}, {0, 100});
    return save(file);
}

bool drawBoard(AlertKind kind, const std::string& file) {
    Play play;
    startHalfway();
    play.show(screens().levels());
    play.pass(4);
    openAlert(director().scene()->children().front().get(), kind);
    play.pass(2.5);
    return save(file);
}

bool drawScreens(const std::string& folder) {
    registerScreens();
    const Screens all = screens();
    bool saved = drawScreen(all.title, folder + "/screen-title.png");
    saved &= drawScreen(all.worldChoice, folder + "/screen-worlds.png");
    saved &= drawScreen(all.levels, folder + "/screen-levels.png");
    for (int world = 1; world <= 3; ++world) {
        for (int part = 1; part <= 5; ++part)  // a map is five screens wide
            saved &= drawScreen(all.map.at(world), format("%s/screen-map%d-%d.png", folder, world, part), part - 1);
    }
    for (int kind = LevelStartAlert; kind <= InternetCheckAlert; ++kind)
        if (const BoardRecord* board = boardRecord(kind))
            saved &= drawBoard(board->kind, format("%s/board-%s", folder, board->picture));
    return saved;
}

// Runs each part in a process of its own, on all processors.
int draw(const std::string& folder, const std::string& only) {
    engine::createDirectory(folder);
    int started = 0;
    const auto start = [&](const std::string& name, const auto& part) {
        if (!only.empty() && name != only) return;
        ++started;
        if (fork() == 0) std::exit(part() ? 0 : 1);
    };
    for (const OpenRestaurant& each : openRestaurants()) {
        const std::string& name = restaurant(each.record->kitchenNo).className;
        start(name, [&] { return drawRestaurant(each, format("%s/%s-", folder, name)); });
    }
    start("Screens", [&] { return drawScreens(folder); });
    if (started == 0) std::printf("there is no restaurant %s\n", only.c_str());
    int failed = started == 0;
    for (int status = 0; wait(&status) > 0;) failed += status != 0;
    return failed ? 1 : 0;
}

}  // namespace
}  // namespace game

int main(int count, char** arguments) {
    if (count < 2 || count > 3) {
        std::printf("usage: gallery FOLDER [Burger|Screens]\n");
        return 2;
    }
    return game::draw(arguments[1], count == 3 ? arguments[2] : "");
}
