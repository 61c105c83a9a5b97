/*
 * Plays the shop as a user would: the tests prepare the save, show a shop scene, tap pictures
 * found by file name and then compare boards, saved values and the wallet. The fixture puts an
 * empty scene behind the back button and counts how often the shop was left. The last test kills
 * child processes in the middle of a purchase, to show that coins, diamonds and goods change
 * together in the save.
 */
#include <gtest/gtest.h>
#include <sqlite3.h>
#include <sys/wait.h>
#include <unistd.h>

#include <csignal>
#include <set>

#include "core/economy.h"
#include "core/restaurant.h"
#include "core/screens.h"
#include "engine/pictures.h"
#include "engine/text_format.h"
#include "restaurants/open_restaurants.h"
#include "tests/engine/own_folder.h"
#include "tests/harness/play.h"

namespace game {
namespace {

struct Shop : testing::Test {
    Play play;
    int left = 0;  // how often the shop was left

    Shop() {
        registerKitchens();
        screens().levels = [this] {
            ++left;
            return std::make_unique<Scene>();
        };
    }

    void own(int coins, int diamonds) {
        saved().setInt("WorldTotalCoin1", coins);
        saved().setInt("TotalDiamond", diamonds);
        loadEconomy();
    }

    void enter(int kitchen = 1) {
        play.show(screens().shop[kitchen]());
        play.pass(0.6);
    }

    // Returns whether the picture was there, so a test can also ask for a missing button. The 1.6
    // seconds pass in either case; a test that needs the moment right after a tap calls play.tap
    // instead.
    bool tap(const std::string& what) {
        const Node* node = play.find(what);
        if (node) {
            play.tap(node);
            play.tap(node);  // a double tap counts once
        }
        play.pass(1.6);  // the board has opened or closed
        return node != nullptr;
    }
};

TEST_F(Shop, PlaysMusicAlsoAfterAKitchen) {
    audio().setMusicVolume(0);
    enter();
    EXPECT_EQ(audio().musicVolume(), 1);
}

TEST_F(Shop, GoodsStandOnTheShelves) {
    const std::set<float> shelves{25, 250, 500};
    for (const auto& shop : screens().shop) {
        if (!shop) continue;
        play.show(shop());
        for (const auto& child : play.find("upgrade_bg1.png")->children()) {
            const auto* good = dynamic_cast<const Sprite*>(child.get());
            if (!good || good->picture().find("_upgrade") == std::string::npos) continue;
            // The position is the middle of the picture, so half its height below is its lower
            // edge: a picture 100 high at 300 stands on the shelf at 250. The match is exact, with
            // no tolerance for rounding.
            EXPECT_TRUE(shelves.contains(good->position.y - good->size().height / 2))
                << good->picture() << " is " << good->size().height << " high";
        }
    }
}

TEST_F(Shop, TakesCoinsAndADiamondForEachFiveThatAreMissing) {
    // At level 3 the 220 diamonds stand for 1100 missing coins, so with the 500 coins a price of
    // 1600 fits. With 799 of 800 coins one is missing, and 1 / 5 rounds down to no diamond. The
    // row with 219 diamonds must leave both amounts as they were.
    const struct {
        const char* what;
        int level, coins, diamonds;
        bool shortOfCoins, bought;
        int coinsLeft, diamondsLeft;
    } cases[] = {
        {"the exact price", 2, 800, 50, false, true, 0, 50},
        {"a shortfall below five is free", 2, 799, 0, true, true, 0, 0},
        {"coins and diamonds", 3, 500, 220, true, true, 0, 0},
        {"one diamond short", 3, 500, 219, true, false, 500, 219},
    };
    for (const auto& c : cases) {
        SCOPED_TRACE(c.what);
        saved().setInt("Burger_NoOfPlate", c.level);
        own(c.coins, c.diamonds);
        enter();
        // The picture number is one less than the saved plate level, so level 2 shows
        // bu_upgrade1_1.png.
        ASSERT_TRUE(tap(format("bu_upgrade1_%d.png", c.level - 1)));
        ASSERT_TRUE(tap("alert_upgrade_button.png"));
        if (c.shortOfCoins) {
            // The second board has this button only if the diamonds suffice, so whether the tap
            // finds it equals whether the purchase succeeds.
            EXPECT_EQ(tap("alert_upgrade_button.png"), c.bought);
        }

        EXPECT_EQ(saved().getInt("Burger_NoOfPlate"), c.level + c.bought);
        EXPECT_EQ(saved().getInt("WorldTotalCoin1"), c.coinsLeft);
        EXPECT_EQ(saved().getInt("TotalDiamond"), c.diamondsLeft);
        EXPECT_EQ(state().TotalCoin, c.coinsLeft);
        if (!c.bought) tap("alert_close.png");
        EXPECT_TRUE(play.find(format("bu_upgrade1_%d.png", c.level - 1 + c.bought)));
        EXPECT_TRUE(tap("BT_back.png"));  // no board is open
    }
    EXPECT_EQ(left, 4);
}

TEST_F(Shop, OfTheLastRestaurantSellsOnlyWhatWasAffordableAtTheEntry) {
    state().WorldNo = 3;
    state().MainLevelNumber = 5;
    saved().setInt("WorldTotalCoin3", 2000);
    saved().setInt("TotalDiamond", 5000);
    loadEconomy();
    enter(15);
    // This good is beyond what the wallet held at the entry. Its board has
    // alert_upgrade_button1.png instead of the usual button, and tapping that leaves the saved
    // value at 1.
    tap(shopFile("dc_upgrade4_1.png"));
    EXPECT_FALSE(play.find("alert_upgrade_button.png"));
    EXPECT_TRUE(tap("alert_upgrade_button1.png"));
    EXPECT_TRUE(tap("alert_close.png"));
    EXPECT_EQ(saved().getInt("DuckConfit_DuckConfitValue"), 1);

    for (const char* good : {"dc_upgrade1_1.png", "dc_upgrade2_1.png"}) {  // for coins; for coins and diamonds
        tap(shopFile(good));
        EXPECT_TRUE(tap("alert_upgrade_button.png"));
    }
    EXPECT_TRUE(play.find("alert_not_enough.png"));
    EXPECT_TRUE(tap("alert_upgrade_button.png"));
    EXPECT_EQ(saved().getInt("DuckConfit_NoOfPlate"), 3);
    EXPECT_EQ(saved().getInt("DuckConfit_NoOfFrayer"), 3);
    EXPECT_EQ(state().TotalCoin, 0);
    // The two goods take the 2000 coins and 240 diamonds, which cover 240 * 5 = 1200 missing
    // coins, so 3200 in sum.
    EXPECT_EQ(state().TotalDiamond, 5000 - 240);
}

TEST_F(Shop, AnswersAboutWhatIsLockedOrAtItsTop) {
    saved().setInt("Burger_BunValue", 3);
    enter();
    ASSERT_TRUE(tap("bu_upgrade5_3.png"));
    EXPECT_TRUE(play.find("alert_upgrade_done2.png"));
    EXPECT_FALSE(play.find("alert_upgrade_button.png"));
    tap("BT_back.png");
    EXPECT_EQ(left, 0);  // the back button does nothing while a board is open
    EXPECT_TRUE(tap("alert_close.png"));

    EXPECT_FALSE(play.find("bu_upgrade7_1.png"));
    EXPECT_TRUE(tap("upgrade_box.png"));  // the first box is in front of the cheese
    EXPECT_TRUE(play.find("alert_upgrade_unlock.png"));
    EXPECT_TRUE(tap("alert_upgrade_unlock_button.png"));
    EXPECT_FALSE(play.find("alert_upgrade_unlock.png"));
}

TEST_F(Shop, PointsAtTheDrinkMachineOnlyWhileItsPriceIsThere) {
    state().LevelNumber = 3;
    // One coin below the price of 600. The 50 diamonds could cover more than that, yet the hand
    // stays away.
    own(599, 50);
    enter();
    EXPECT_FALSE(play.find("world_1_indication.png"));
    EXPECT_TRUE(tap("BT_back.png"));
    EXPECT_EQ(left, 1);

    own(600, 50);
    enter();
    EXPECT_TRUE(play.find("world_1_indication.png"));
    // While the hand shows, the back button and the plates do not answer. Buying the drink machine
    // sets the saved flag, removes the hand and makes them work again.
    tap("BT_back.png");
    tap("bu_upgrade1_1.png");
    EXPECT_EQ(left, 1);
    EXPECT_FALSE(play.find("alert_close.png"));
    tap("bu_upgrade3_1.png");
    tap("alert_upgrade_button.png");
    EXPECT_EQ(saved().getInt("Burger_GlassMachineValue"), 2);
    EXPECT_TRUE(saved().getBool("isUpgradeJuicerIndication1"));
    EXPECT_FALSE(play.find("world_1_indication.png"));
    EXPECT_TRUE(tap("bu_upgrade1_1.png"));
    EXPECT_TRUE(tap("alert_close.png"));
    EXPECT_TRUE(tap("BT_back.png"));
    EXPECT_EQ(left, 2);

    state().MainLevelNumber = 2;  // only the first restaurant of a world has the pointing hand
    saved().setBool("isUpgradeJuicerIndication1", false);
    own(5000, 0);
    enter(2);
    EXPECT_TRUE(tap("ho_upgrade1_1.png"));
    EXPECT_TRUE(play.find("alert_upgrade_1.png"));
}

TEST_F(Shop, RevealsWhatHasOpenedOnceAndGivesTheSideMachine) {
    saved().setInt("WhichLevel1_1", -3);  // as if somebody had edited the save
    enter();
    EXPECT_TRUE(play.find("bu_upgrade1_1.png"));

    saved().setInt("WhichLevel1_1", 15);
    play.show(screens().shop[1]());
    // The side machine is in the save right at the entry, while the boxes still stand there for
    // about a second.
    EXPECT_EQ(saved().getInt("Burger_CakeNo"), 1);
    EXPECT_TRUE(play.find("upgrade_box.png"));
    EXPECT_FALSE(play.find("bu_upgrade11_1.png"));
    play.pass(1.2);
    EXPECT_FALSE(play.find("upgrade_box.png"));
    EXPECT_TRUE(play.find("bu_upgrade11_1.png"));

    play.show(screens().shop[1]());
    EXPECT_FALSE(play.find("upgrade_box.png"));
    EXPECT_TRUE(play.find("bu_upgrade11_1.png"));
    EXPECT_TRUE(play.find("upgrade_recommended_1.png"));

    for (int level = 1; level <= 25; ++level) saved().setInt(format("LevelStarValue1_1_%d", level), 3);
    play.show(screens().shop[1]());
    EXPECT_FALSE(play.find("upgrade_recommended_1.png")) << "nothing is left to play";
}

TEST_F(Shop, TakesNoTapsUnderTheQuestionBeforeLeaving) {
    state().indexScene = 1;
    own(800, 0);
    enter();
    tap("bu_upgrade1_1.png");
    // play.tap returns without the 1.6 seconds of tap, so the back button comes while the purchase
    // is still running.
    play.tap(play.find("alert_upgrade_button.png"));
    play.back();  // the purchase continues
    play.pass(1.6);
    EXPECT_EQ(saved().getInt("Burger_NoOfPlate"), 3);
    tap("bu_upgrade2_1.png");
    tap("BT_back.png");
    EXPECT_FALSE(play.find("alert_upgrade_2.png"));
    EXPECT_EQ(left, 0);
    play.tap(play.find("BT_No_now.png"));
    play.back();  // the question is still closing
    EXPECT_FALSE(play.find("Alert_Exit.png"));
    play.pass(0.4);
    EXPECT_TRUE(tap("bu_upgrade2_1.png"));
    EXPECT_TRUE(play.find("alert_upgrade_2.png"));
}

// Ends this process at the start of the nth SQL statement from now on.
int statementsToLive = 0;
// SQLite calls this as a statement begins. A count of 0 leaves the process alone; a count of 3
// lets two statements start and kills at the third. SIGKILL runs no cleanup, so the program itself
// cannot roll back or close anything.
int dieInTime(unsigned, void*, void*, void*) {
    if (statementsToLive > 0 && --statementsToLive == 0) raise(SIGKILL);
    return 0;
}
// Has the form of an extension's entry point, so that sqlite3_auto_extension runs it for each
// connection opened later.
int watch(sqlite3* database, const char**, const sqlite3_api_routines*) {
    return sqlite3_trace_v2(database, SQLITE_TRACE_STMT, dieInTime, nullptr);
}

TEST_F(Shop, APurchaseCutShortIsAllOrNothing) {
    bool finished = false;
    // Each turn kills one statement later than the turn before, until the child outlives its
    // purchase and exits normally. The limit of 50 keeps this from running on without end.
    for (int statement = 1; !finished; ++statement) {
        SCOPED_TRACE(statement);
        const engine::OwnFolder folder;
        const std::string file = folder.path + "values";
        const pid_t child = fork();
        if (child == 0) {
            // Registered in the child, so the parent reads the file without the trace, and before
            // open, since existing connections are not touched.
            sqlite3_auto_extension(reinterpret_cast<void (*)()>(watch));
            saved().open(file);
            saved().setInt("Burger_GlassMachineValue", 1);
            own(500, 20);
            enter();
            tap("bu_upgrade3_1.png");
            tap("alert_upgrade_button.png");
            // The count starts just before the confirming tap, so the statements of the setup are
            // left out. The price of 600 is met with 500 coins and 20 diamonds for the 100
            // missing.
            statementsToLive = statement;
            tap("alert_upgrade_button.png");
            // _exit skips the exit handlers and destructors that belong to the parent's test run.
            _exit(0);
        }
        int status = 0;
        waitpid(child, &status, 0);
        finished = WIFEXITED(status);

        saved().open(file);
        const bool bought = saved().getInt("Burger_GlassMachineValue") == 2;
        EXPECT_EQ(saved().getInt("WorldTotalCoin1"), bought ? 0 : 500);
        EXPECT_EQ(saved().getInt("TotalDiamond"), bought ? 0 : 20);
        EXPECT_EQ(saved().getBool("isUpgradeJuicerIndication1"), bought);
        // A child that ran to its end must have bought the machine; a killed one may show either
        // state, but not a mixture.
        EXPECT_TRUE(bought || !finished);
        ASSERT_LT(statement, 50);
    }
}

}  // namespace
}  // namespace game
