// Tests that run for every restaurant in the list.
#include <gtest/gtest.h>

#include <algorithm>

#include "core/economy.h"
#include "core/restaurant.h"
#include "engine/stand_ins/stand_ins.h"
#include "engine/stand_ins/tones.h"
#include "engine/text_format.h"
#include "restaurants/open_restaurants.h"
#include "tests/harness/cook.h"

namespace game {

void PrintTo(const OpenRestaurant& open, std::ostream* to) { *to << restaurant(open.record->kitchenNo).className; }

namespace {

std::vector<std::pair<const char*, const Node*>> everythingToTap(const Play& play, const Kitchen& kitchen) {
    const DishLine& line = *kitchen.dishes;
    std::vector<std::pair<const char*, const Node*>> all{{"raw tray", line.RawTray()},
                                                         {"pause", play.find("bt_pause.png")},
                                                         {"bin", play.find(kitchen.own("dustbin_1.png"))},
                                                         {"side machine", kitchen.sides->machine().node()}};
    if (line.BaseTray()) all.emplace_back("base tray", line.BaseTray());
    for (const Cooker& each : line.cookers()) all.emplace_back("cooker", each.figure);
    for (const Plate& each : line.plates()) all.emplace_back("plate", each.figure);
    for (const Tray& each : line.toppings()) all.emplace_back("topping", each.figure);
    for (const Glass& each : kitchen.drinks->glasses()) all.emplace_back("glass", each.figure);
    for (const SideSlot& each : kitchen.sides->slots()) all.emplace_back("side slot", each.figure);
    return all;
}

class Restaurants : public testing::TestWithParam<OpenRestaurant> {
protected:
    Play play;
    const KitchenRecord& record = *GetParam().record;
    std::set<std::string> wrongPictures;

    // What nobody drew, and what is not taken from where it lies: pictures with the restaurant's prefix are in its own
    // folder, all others beside the game.
    void lookAround(std::string (*own)(const std::string&)) {
        wrongPictures.merge(play.notDrawn());
        const std::string prefix = restaurant(record.kitchenNo).picturePrefix + "_";
        for (const std::string& file : play.files()) {
            const std::string name = file.substr(file.rfind('/') + 1);
            if (file != (name.starts_with(prefix) ? own(name) : name))
                wrongPictures.insert(file + " has the wrong folder");
        }
    }
};

// With everything bought and everybody served, each coin stage without a clock can be won. Level 1 needs no upgrades.
TEST_P(Restaurants, EveryTargetCanBeReached) {
    const Equipment first(record);
    Cook::buyEverything(record);
    const Equipment best(record);
    const Restaurant& owner = restaurant(record.kitchenNo);
    for (int level = 1; level <= 25; ++level) {
        for (int stage = 1; stage <= 3; ++stage) {
            const StageRule& rule = stageRule(level, stage);
            if (rule.target != TargetKind::Coins || rule.timed()) continue;
            const Equipment& equipment = level == 1 ? first : best;
            int coins = 0;
            for (const Order& order : stageOrders(record.kitchenNo, level, stage).orders) {
                coins += equipment.coins(record.menu[order.first - 1].food);
                if (order.second) coins += equipment.coins(record.menu[order.second - 1].food);
            }
            EXPECT_GE(coins, LevelTarget(owner.world(), owner.number(), level, stage)) << level << "-" << stage;
        }
    }
}

// Customers show the dish that they accept: its picture's name contains the numbers of its toppings.
TEST_P(Restaurants, PicturesShowTheirToppings) {
    std::vector<std::pair<std::string, Food>> pictures;
    for (const Dish& dish : record.menu) pictures.emplace_back(dish.picture, dish.food);
    for (const ToppingTray& tray : record.toppings) pictures.emplace_back(tray.picture, tray.part);
    for (const auto& [picture, food] : pictures) {
        Food shown = Nothing;
        for (std::size_t at = 0; (at = picture.find("deco", at)) != std::string::npos; ++at)
            shown |= Topping1 << (picture.at(picture.find_first_of("1234", at)) - '1');
        EXPECT_EQ(shown, food & (Topping1 | Topping2 | Topping3 | Topping4)) << picture;
    }
}

// Everything that a kitchen and its shop show has been drawn, from the first level of their goods to the last.
TEST_P(Restaurants, NoKitchenShowsAGreyBox) {
    for (const bool allBought : {false, true}) {
        if (allBought) Cook::buyEverything(record);
        for (const int level : {1, 3, 11, 17, 24}) {
            Kitchen* kitchen = Cook::startStage(play, record, level, 1, !allBought);
            Cook cook(play, *kitchen);
            for (int look = 0; look < 50; ++look) {
                cook.work(0.9, 0.3);
                lookAround(kitchenFile);
            }
            for (const HintStep& hint : record.hints) {
                if (!hint.picture.empty() && !hasStandIn(kitchen->own(hint.picture)))
                    wrongPictures.insert(hint.picture);
            }
        }
    }
    for (const int step : {1, 2, 3}) {
        Cook::buyEverything(record, step);
        Cook::openShop(play, record, GetParam().shop);
        lookAround(shopFile);
    }
    EXPECT_EQ(wrongPictures, std::set<std::string>());
}

TEST_P(Restaurants, EveryMachineIsHeard) {
    for (const std::string& sound : {record.cookSound, record.drinkSound, record.sideSound}) {
        EXPECT_FALSE(tone(sound).empty()) << sound;
    }
}

// A beginner is led through the dish and the drink, the first topping and the side item, and then left alone.
// What is served counts for the restaurant's tasks.
TEST_P(Restaurants, EachLessonRunsToItsEnd) {
    const auto& hints = restaurant(record.kitchenNo).hints;
    const std::pair<int, std::vector<Lesson>> lessons[] = {{1, {Lesson::MainDish, Lesson::FirstDrink}},
                                                           {record.toppings.front().opensAt, {Lesson::FirstTopping}},
                                                           {record.sideOpensAt, {Lesson::SideItem}}};
    std::array<int, 3> served{};  // main dishes, drinks and side items, which the tasks count
    for (const auto& [level, taught] : lessons) {
        SCOPED_TRACE(level);
        Kitchen* kitchen = Cook::startStage(play, record, level, 1, true);
        EXPECT_TRUE(kitchen->tutorial.running());
        Cook(play, *kitchen).work(30, 0.3);
        EXPECT_FALSE(kitchen->tutorial.running());
        for (const Lesson lesson : taught) EXPECT_TRUE(saved().getBool(hints[static_cast<int>(lesson)]));
        EXPECT_GT(kitchen->customers.EnteredCustomers().size(), 1U);
        for (const Customer* customer : kitchen->customers.EnteredCustomers()) {
            for (const OrderedItem& item : customer->order)
                if (item.served) ++served.at(item.food == Drink ? 1 : item.food == Side ? 2 : 0);
        }
    }
    const auto& counters = restaurant(record.kitchenNo).counters;
    for (std::size_t kind = 0; kind < 3; ++kind)
        EXPECT_EQ(saved().getInt(counters[kind]), served[kind]) << counters[kind];
}

// This also holds if the player bought a second drink machine before the first stage.
TEST_P(Restaurants, TheDrinkLessonFramesTheFirstGlass) {
    const Restaurant& owner = restaurant(record.kitchenNo);
    for (const int glasses : {1, 2, 3}) {
        SCOPED_TRACE(glasses);
        saved().setInt(owner.key("GlassMachineValue"), glasses);
        saved().setBool(owner.hints[static_cast<int>(Lesson::MainDish)], false);
        Kitchen* kitchen = Cook::startStage(play, record, 1, 1, true);
        EXPECT_EQ(kitchen->drinks->glasses().size(), static_cast<std::size_t>(glasses));
        Cook cook(play, *kitchen);
        for (int taps = 0; taps < 100 && !kitchen->tutorial.teaches(Lesson::FirstDrink); ++taps) cook.work(0.3, 0.3);
        const std::string picture = kitchen->own("drink_indication.png");
        const Node* hint = play.find(picture);
        ASSERT_TRUE(hint);
        const auto frame =
            std::ranges::find_if(pictureStandIn(picture), [](const Shape& each) { return each.round > 0; });
        EXPECT_TRUE(kitchen->drinks->glasses()[0].figure->hit(hint->toWorld(frame->at)));
    }
}

// Where each station is tapped, nothing else is hit, on narrow and on wide screens.
TEST_P(Restaurants, TapBoxesDoNotOverlap) {
    Cook::buyEverything(record);
    for (const Size screen : {Size{1024, 768}, Size{1920, 1080}, Size{2400, 1080}}) {
        SCOPED_TRACE(std::to_string(static_cast<int>(screen.width)) + " wide");
        director().setVisibleSize(screen);
        setLayoutScales(screen);
        const Kitchen* kitchen = Cook::startStage(play, record, 17, 1);  // everything is unlocked
        play.pass(5);
        const auto all = everythingToTap(play, *kitchen);
        ASSERT_GE(all.size(), 18U);
        for (const auto& [name, node] : all) {
            const Rect box = node->box();
            for (const Point part : {Point{0.1f, 0.1f}, {0.9f, 0.1f}, {0.5f, 0.5f}, {0.1f, 0.9f}, {0.9f, 0.9f}}) {
                const Point at = node->parent()->toWorld({box.x + box.width * part.x, box.y + box.height * part.y});
                for (const auto& [otherName, other] : all)
                    EXPECT_EQ(other->hit(at), other == node) << name << " and " << otherName;
            }
        }
    }
}

// What the shop sells is what the kitchen reads: with all goods bought by taps, everything is at its best. This is
// possible as soon as the side item opens.
TEST_P(Restaurants, TheShopSellsUpToTheTop) {
    const Restaurant& owner = restaurant(record.kitchenNo);
    state().WorldNo = owner.world();
    state().MainLevelNumber = owner.number();
    saved().setInt(format("WhichLevel%d_%d", owner.world(), owner.number()), record.sideOpensAt);
    saved().setInt(format("WorldTotalCoin%d", owner.world()), 1'000'000);
    loadEconomy();
    play.show(GetParam().shop());
    play.pass(3);  // the boxes of unlocked goods have disappeared
    for (const int level : {1, 2}) {
        for (int good = 1; good <= 11; ++good) {
            const Node* picture = play.find(shopFile(format("%s_upgrade%d_%d.png", owner.picturePrefix, good, level)));
            if (!picture) continue;
            play.tap(picture);
            play.pass(1);
            ASSERT_TRUE(play.find("alert_upgrade_button.png")) << good;
            play.tap(play.find("alert_upgrade_button.png"));
            play.pass(3);
        }
    }
    const Equipment best(record);
    EXPECT_EQ(std::tuple(best.NoOfPlate, best.NoOfFrayer, best.GlassMachineValue, best.sideSlots),
              std::tuple(4, 4, 3, 3));
    for (const Ingredient& item : record.ingredients) EXPECT_EQ(best.level(item.part), 3) << item.part;
}

INSTANTIATE_TEST_SUITE_P(All, Restaurants, testing::ValuesIn(openRestaurants()),
                         [](const auto& open) { return restaurant(open.param.record->kitchenNo).className; });

// A restaurant and which stage of all its levels: a third at a time, so that the processors share them evenly.
class Stages : public testing::TestWithParam<std::tuple<OpenRestaurant, int>> {};

// Played by taps from the first stage to the last, each kitchen is won.
TEST_P(Stages, AreWonByAGoodCook) {
    const auto& [open, stage] = GetParam();
    Play play;
    Cook::buyEverything(*open.record);
    play.step = longestFrameStep;
    for (int level = 1; level <= 25; ++level) {
        Kitchen* kitchen = Cook::startStage(play, *open.record, level, stage);
        Cook(play, *kitchen).workUntilEnd(0.2);
        EXPECT_TRUE(state().isLevelDone) << level << "-" << stage << ": " << state().DoneTargetValue << " of "
                                         << kitchen->stage.TargetValue << " done " << kitchen->stage.DoneCustomers;
    }
}

INSTANTIATE_TEST_SUITE_P(All, Stages, testing::Combine(testing::ValuesIn(openRestaurants()), testing::Values(1, 2, 3)),
                         [](const auto& each) {
                             const Restaurant& played = restaurant(std::get<0>(each.param).record->kitchenNo);
                             return played.className + std::to_string(std::get<1>(each.param));
                         });

}  // namespace
}  // namespace game
