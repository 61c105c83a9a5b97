// Plays the whole game by taps, from the first launch through all fifteen restaurants to the start of a new game. It
// cheats in two ways: it sets the clock forward to refill lives, and it takes coins after losing a stage twice. If it
// gets stuck, it saves the screen as campaign.png and returns 1.
#include <cstdio>
#include <filesystem>
#include <random>

#include "core/economy.h"
#include "core/progress.h"
#include "core/publisher.h"
#include "core/restaurant.h"
#include "engine/files.h"
#include "engine/text_format.h"
#include "engine/view.h"
#include "screens/start.h"
#include "screens/world_download.h"
#include "tests/engine/own_folder.h"
#include "tests/harness/cook.h"

namespace game {
namespace {

struct Stuck {};

class Campaign {
public:
    Campaign() {
        setWritablePath(device.path);
        publisher().webHost = WORLD_ARCHIVES;
        platform().random = [dice = std::minstd_rand()](int n) mutable { return static_cast<int>(dice() % n); };
        platform().log = [this](const std::string& line) { log += line + '\n'; };
        play.step = longestFrameStep;
    }
    ~Campaign() { closeGame(); }

    void run() {
        for (const Restaurant& next : restaurants()) {
            beginDay();
            enterRestaurant(next.number());
            while (restaurantKeys(next.world(), next.number()) < restaurantKeyCount) playStage();
            if (next.number() < 5) {
                tap("Alert_new_food_button.png");
            } else if (next.world() < 3) {
                enterWorld(next.world() + 1);
            }
        }
        beginAnew();
        tell("All restaurants are done, and the game has begun anew");
    }

private:
    void beginDay() {
        closeGame();
        ++play.clock.day;
        createGame();
        startGame({});
        play.pass(10);
        tap("play_btn.png");
        look();
    }

    void enterWorld(int world) {
        tap("Alert_new_world_button.png");
        tap(format("world_%d.png", world));
        while (worldBeingFetched() != 0) play.frame();
        tap(format("world_%d.png", world));
    }

    void enterRestaurant(int number) {
        const std::string house = format("wa%d_dummy_%d.png", state().WorldNo, number);
        while (sees(house) && play.find(house)->toWorld({}).x > 600) play.drag({900, 50}, {300, 50});
        tap(house);
    }

    void playStage() {
        openStartBoard();
        if (state().SubLevelNumber == 1) {  // the shop may sell new goods at a new level
            tap("alert_start_button1.png");
            shop();
            openStartBoard();
        }
        tap("alert_start_button3.png");
        while (Kitchen* kitchen = enteredKitchen()) {
            Cook(play, *kitchen).workUntilEnd();
            look();
            if (sees("alert_done1.png")) return takeReward();
            goOnAfterLoss();
        }
    }

    // The current kitchen. Null if no life was left, or if the failed board led to another screen.
    Kitchen* enteredKitchen() {
        play.pass(3);
        return dynamic_cast<Kitchen*>(director().scene()->children().front().get());
    }

    void takeReward() {
        tap("alert_done_button1.png");
        look();
        const std::string keys = format("%d/25", restaurantKeys(state().WorldNo, state().MainLevelNumber));
        for (const std::string& number : {keys, format("%d", state().TotalCoin), format("%d", state().TotalDiamond)})
            if (!sees(number)) giveUp(number);
        ++won;
        looks = 0;
    }

    void openStartBoard() {
        for (look(); !sees("alert_start.png"); look())
            if (!tapIfSeen("alert_no_more_job_button.png"))  // leads to a level with an unfinished stage
                play.tap({487, 66});                         // the current level
    }

    // Continues the lost stage for diamonds if possible. Otherwise it retries, and after every second loss it goes
    // shopping.
    void goOnAfterLoss() {
        if (!sees("alert_failed.png"))
            return tap(state().TotalDiamond >= 50 ? "alert_customer_add_button1.png" : "alert_close.png");
        if (++lost % 2 == 1) return tap("alert_failed_button1.png");
        addCoins(5000);
        tap("alert_failed_button2.png");
        shop();
    }

    void shop() {
        look();
        for (int good = 1; good <= 11; ++good) {
            for (int level = 1; level <= 2; ++level)
                buy(shopFile(format("%s_upgrade%d_%d.png", currentRestaurant().picturePrefix, good, level)));
        }
        tap("BT_back.png");
    }

    void buy(const std::string& good) {
        if (!tapIfSeen(good)) return;
        look();
        if (!sees("alert_upgrade_button.png")) return;  // the shop accepts only the item that its hand points at
        tap("alert_upgrade_button.png");
        look();
        if (sees("alert_not_enough.png")) return tap("alert_close.png");
        ++bought;
    }

    void beginAnew() {
        tap("alert_reset_button1.png");
        look();
        play.tap(play.find("alert_reset2.png")->toWorld({160, 70}));  // confirms it
        look();
        enterRestaurant(1);
        look();
        if (!sees("0/25")) giveUp("new beginning");
        playStage();
    }

    bool sees(const std::string& picture) const { return play.find(picture); }

    void tap(const std::string& picture) {
        look();
        if (!tapIfSeen(picture)) giveUp(picture);
    }

    bool tapIfSeen(const std::string& picture) {
        const Node* found = play.find(picture);
        if (found) play.tap(found);
        return found;
    }

    // Waits for animations to end, and closes the boards that open by themselves.
    void look() {
        do {
            if (++looks > 1000) giveUp("way on");
            play.pass(3);
        } while (answer());
    }

    bool answer() {
        for (const char* button :
             {"alert_daily_bonus_button1.png", "alert_daily_bonus_button2.png", "alert_achievement_hint_button.png",
              "alert_mystery_box_button.png", "alert_surprise_button.png", "Tap to go on"})
            if (tapIfSeen(button)) return true;
        if (!sees("alert_life.png")) return false;
        play.clock.hour = (play.clock.hour + 3) % 24;  // refills all lives
        play.pass(1);
        return tapIfSeen("alert_close.png");
    }

    void tell(const std::string& end) const {
        std::printf("%d stages won, %d lost, %d goods bought. %s.\n", won, lost, bought, end.c_str());
    }

    [[noreturn]] void giveUp(const std::string& missing) const {
        const std::string picture = std::filesystem::absolute("campaign.png");
        savePhoto(picture);
        tell("In " + currentRestaurant().className + " it found no " + missing + ": see " + picture);
        std::fputs(log.c_str(), stdout);
        throw Stuck();
    }

    engine::OwnFolder device;
    Play play;
    std::string log;  // printed only if it gets stuck
    int won = 0;
    int lost = 0;
    int bought = 0;
    int looks = 0;  // since a stage was won
};

}  // namespace
}  // namespace game

int main() {
    try {
        game::Campaign().run();
    } catch (game::Stuck) {
        return 1;
    }
}
