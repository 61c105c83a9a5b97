/*
 * Fills the board shown after a won stage and settles the extras that come with it. Building it
 * draws the reward, counts the win and pays a due booster and bonus coins at once; only then do
 * the boxes that announce them open. After that, poll() keeps the coin label current and pays the
 * doubled coins when a video reward is due. The label depends on TotalLocalCoin and on
 * boosterIsToCome_, which holds back half of the sum until the delayed animation has run.
 */
#include "popups/level_done_board.h"

#include <algorithm>
#include <array>

#include "core/admob_helper.h"
#include "core/economy.h"
#include "core/machine_sounds.h"
#include "core/progress.h"
#include "core/reward_video.h"
#include "core/stage_rules.h"
#include "engine/platform.h"
#include "engine/saved_values.h"
#include "engine/text_format.h"
#include "popups/board_parts.h"
#include "popups/reward.h"
#include "popups/surprise.h"

namespace game {
namespace {

constexpr int boardsForMysteryBox = 5;  // won in a row
constexpr int boardsForDoubleCoins = 6;
constexpr int boardsBeforeAds = 2;

// Counts a won board. If a mystery box is due, adds its booster to the player's stock and returns it.
BoosterKind countWonBoard() {
    BoosterKind won = NoBooster;
    // The counters and the booster change within one transaction. The early return leaves just the
    // lambda, so AddCount and the new run length are still stored and the function returns
    // NoBooster.
    saved().transaction([&won] {
        saved().addInt("AddCount", 1);
        // The stored number is read within 0 to 4, so inRow is 1 to 5. With 4 stored, inRow is 5,
        // the remainder stores 0 for a new run, and a random booster follows.
        const int inRow = saved().getIntWithin("MistyLevelNo", 0, boardsForMysteryBox - 1) + 1;
        saved().setInt("MistyLevelNo", inRow % boardsForMysteryBox);
        if (inRow < boardsForMysteryBox) return;
        won = boosters.at(randomBelow(boosters.size())).kind;
        addBooster(won, 1);
    });
    return won;
}

// Pays the bonus coins that some levels of each world's first restaurant bring. Returns the number of the amount, 1 to
// 3, or 0 if there are none.
int payBonusCoins() {
    constexpr std::array levels{3, 5, 7, 9, 12, 15};
    constexpr std::array amounts{500, 600, 700};
    // The world is not tested, so the same levels pay in every world, but only while
    // SubLevelNumber is 1.
    const bool due = state().MainLevelNumber == 1 && state().SubLevelNumber == 1 &&
                     std::ranges::find(levels, state().LevelNumber) != levels.end();
    if (!due) return 0;
    const int draw = randomBelow(amounts.size());
    addCoins(amounts.at(draw));
    // The amount's number also selects its picture in AddBonusCoinAlert(): a draw of 1 pays 600
    // coins and returns 2.
    return draw + 1;
}

}  // namespace

void LevelDoneBoard::build() {
    addLevelTitle(&board_, 570);
    board_.addSprite(currentStageRule().key ? "alert_done2_split.png" : "alert_done1_split.png", board_.centre(), 2);
    board_.addSkeleton("alert_done", {252, 141}, 1)->play("animation", true);
    alert_.run(sequence(wait(0.5f), playSound("level_done.mp3")));

    Sprite* next = alert_.addButton("alert_done_button1.png", {board_.centre().x, 71}, [this] { goOn(); });
    // Both buttons start at scale 0 and pop up together after 0.6 seconds.
    next->scale = 0;
    next->run(sequence(wait(0.6f), scaleTo(0.1f, 1.1f), scaleTo(0.1f, 1)));
    alert_.closeButton()->scale = 0;
    alert_.closeButton()->run(sequence(wait(0.6f), scaleTo(0.1f, 0.9f), scaleTo(0.1f, 1)));

    addReward();
    addDoubleCoinOffer();
    const BoosterKind booster = countWonBoard();
    const int bonus = payBonusCoins();
    if (booster != NoBooster) {
        // If both prizes are due, the mystery box comes first and opens the bonus box when it is
        // accepted, so that the two do not cover each other.
        AddMistoryAlert(booster, bonus);
    } else if (bonus > 0) {
        AddBonusCoinAlert(bonus, 1.2f);
    }
}

void LevelDoneBoard::addReward() {
    const float diamondsX = currentStageRule().key ? 124 : 155;  // a key stage has its key to the right of both
    const float coinsX = currentStageRule().key ? 254 : 322;
    board_.addSprite(format("alert_done_coin_%d.png", state().WorldNo), {coinsX, 204}, 2);
    board_.addLabel(format("%d", stageDiamonds()), brownText(27), {diamondsX, 160}, 2);
    coins_ = board_.addLabel("", brownText(27), {coinsX, 160}, 2);
    // Must be set before showCoins() below, which halves the sum while the flag is true. With 240
    // in TotalLocalCoin the label starts at 120 and jumps to 240 after 2.5 seconds.
    boosterIsToCome_ = state().isDoubleCoinBoosterActive;
    if (boosterIsToCome_) coins_->run(sequence(wait(2.5f), call([this] { showDoubledCoins(); })));
    showCoins();
}

void LevelDoneBoard::addDoubleCoinOffer() {
    // Boards one to five only raise the counter and leave doubleCoinButton_ null, which poll()
    // checks. The sixth resets it and gets the button.
    if (++state().DoneLevelCount < boardsForDoubleCoins) return;
    state().DoneLevelCount = 0;
    doubleCoinButton_ =
        alert_.addButton(&alert_, "bt_double_coin.png", onScreen(933, 72), [] { askForVideo(VideoPays::DoubleCoins); });
    doubleCoinButton_->addSprite(format("bt_double_coin_%d.png", state().WorldNo), {148, 58});
    doubleCoinButton_->scale = screenScale();
    doubleCoinButton_->visible = false;
    doubleCoinButton_->run(sequence(wait(0.6f), show()));
}

void LevelDoneBoard::showCoins() {
    const int paid = state().TotalLocalCoin;
    coins_->text = format("%d", boosterIsToCome_ ? paid / 2 : paid);
}

void LevelDoneBoard::showDoubledCoins() {
    // The flag has to fall first, or showCoins() would write the halved sum again.
    boosterIsToCome_ = false;
    showCoins();
    celebrate(coins_, coins_->centre());
}

void LevelDoneBoard::poll() {
    showCoins();  // the last customer's coins may still arrive while the board is open
    if (doubleCoinButton_ && state().isCoinDoubleAd && videoRewardDue()) payVideo();
}

// The stage's coins are already saved, so they are added just once more, and TotalLocalCoin is
// doubled only for display: 240 becomes 480. Clearing the due reward in the same transaction keeps
// the next poll() from paying again. If the booster's animation is still waiting,
// showDoubledCoins() shows the full sum early, and the later call merely repeats it.
void LevelDoneBoard::payVideo() {
    saved().transaction([] {
        setVideoRewardDue(false);
        addCoins(state().TotalLocalCoin);
    });
    state().TotalLocalCoin *= 2;
    forgetVideoRequest();
    doubleCoinButton_->visible = false;
    showDoubledCoins();
}

void LevelDoneBoard::goOn() {
    StopSound();
    // build() has already counted this board in AddCount, so a count of 3 is the first to pass.
    if (saved().getInt("AddCount") > boardsBeforeAds && state().isAdActive) AdmobHelper::loadAdmob();
    alert_.leaveFor(screens().levels);
}

void LevelDoneBoard::AddMistoryAlert(BoosterKind booster, int bonus) {
    Surprise surprise{"alert_mystery_box1.png", "alert_mystery_box_button.png", 62, 1.2f};
    surprise.build = [](Sprite* box) {
        fadeInLate(box->addSprite("alert_booster_reward_glow.png", {322, 284}, -3));
        burstLate(box->addParticles("AlertBackParticle_Booster.plist", {322, 284}, -4));
    };
    surprise.reveal = [booster](Sprite* box) {
        box->setPicture("alert_mystery_box2.png");
        Sprite* icon = box->addSprite(oneBooster(booster).icon(), {320, 310});
        icon->scale = 0;
        icon->run(scaleTo(0.3f, 1));
    };
    // The bonus is captured by value because this runs once the player accepts the box, after the
    // function has returned.
    surprise.accepted = [this, bonus] {
        if (bonus > 0) AddBonusCoinAlert(bonus, 0.2f);
    };
    addSurprise(alert_, surprise);
}

// Here `bonus` only picks the picture of the amount; no coins are added.
void LevelDoneBoard::AddBonusCoinAlert(int bonus, float delay) {
    Surprise surprise{"alert_surprise.png", "alert_surprise_button.png", 70, delay};
    surprise.build = [bonus](Sprite* box) {
        const float middle = box->centre().x;
        box->addSprite(format("alert_surprise_coin_%d.png", state().WorldNo), {middle, 290});
        box->addSprite(format("alert_surprise_no_%d.png", bonus), {middle, 185});
    };
    addSurprise(alert_, surprise);
}

}  // namespace game
