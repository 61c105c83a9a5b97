/*
 * Builds the strip's parts and decides when a pop-up may open on it. The constructor adds the
 * board, the reward buttons and the menu, then registers checkSchedule to run in every frame. Taps
 * and checkSchedule both end in open, which does nothing while alertUp finds a pop-up. A frame
 * that opens a pop-up by itself leaves the signs as they are until the next frame.
 */
#include "screens/selection_header_btn.h"

#include <utility>

#include "core/countdown.h"
#include "core/economy.h"
#include "core/music.h"
#include "engine/pictures.h"
#include "engine/platform.h"
#include "engine/saved_values.h"
#include "engine/text_format.h"
#include "popups/all_alert.h"
#include "screens/header_menu.h"
#include "screens/life_sign.h"
#include "screens/money_sign.h"

namespace game {
namespace {

constexpr int buttonsZ = 4;

}  // namespace

Selection_Header_Btn::Selection_Header_Btn() {
    addBoard();
    addRewardButton("achievement_ani", {80, 630}, AchievementAlert);
    addRewardButton("watch_video_ani", {972, 480}, WatchVideoAlert);
    addRewardButton("invite_ani", {972, 350}, InviteAlert);
    if (state().isSubSelection) addRewardButton("giftbox_ani", {972, 210}, BoosterRewardAlert);
    menu_ = add(std::make_unique<HeaderMenu>([this](AlertKind kind) { open(kind); }), buttonsZ);

    // A mark left by another day is cleared before the first check, so that openDailyBonus can
    // open the bonus again.
    if (saved().getInt("StoreDate") != localTime().day) saved().setBool("isToadayBonus", false);
    applyMusicSetting();
    everyFrame("checkSchedule", [this] { checkSchedule(); });
}

void Selection_Header_Btn::addBoard() {
    loadEconomy();
    Sprite* board = addSprite("header_board.png", onScreen(512, 738));
    board->scale = state().minscale;
    money_ = board->add(std::make_unique<MoneySign>());
    // The pop-up is chosen at the moment of the tap, because lives can change after the board has
    // been built.
    buttons_.add(board->addSprite("selection_header_button.png", {162, 36}),
                 [this] { open(state().TotalLife == maxLives || infiniteLife() ? LifeFullAlert : LifeAlert); });
    lives_ = board->add(std::make_unique<LifeSign>());
}

void Selection_Header_Btn::addRewardButton(const std::string& figure, Point at, AlertKind opens) {
    Skeleton* button = addSkeleton(figure, onScreen(at), buttonsZ);
    button->scale = state().minscale;
    button->play(figure, true);
    // The coin depends on the world: in world 3 the button gets "coin_3".
    if (opens == WatchVideoAlert) button->attach(format("coin_%d", state().WorldNo));
    buttons_.add(button, [this, opens] { open(opens); });
}

// A touch that one of the buttons takes isn't offered to the menu. The release goes to both, as
// nothing records which of them took the press.
bool Selection_Header_Btn::onTouchesBegan(Point at) { return buttons_.press(at) || menu_->press(at); }

void Selection_Header_Btn::onTouchesEnded(Point at) {
    buttons_.release(at);
    menu_->release(at);
}

bool Selection_Header_Btn::alertUp() const { return alertOpen(this) || (parent() && alertOpen(parent())); }

void Selection_Header_Btn::open(AlertKind kind) {
    if (!alertUp()) openAlert(this, kind);
}

void Selection_Header_Btn::checkSchedule() {
    if (openDailyBonus() || openLifeAlert()) return;
    // The exchange reads and clears the flag in one step, so one reward starts these two calls
    // once and not in every frame.
    if (std::exchange(state().isLifeAdByDiamond, false)) {
        money_->showDiamonds();
        lives_->showNewLives();
    }
    money_->showRewards();
    lives_->followLives();
    updateVideoPause();
}

// Opens the daily bonus by itself once a day.
bool Selection_Header_Btn::openDailyBonus() {
    if (saved().getBool("isToadayBonus") || alertUp()) return false;
    // Saved before the pop-up opens, and together, so that the mark can't be stored without its
    // day.
    saved().transaction([] {
        saved().setBool("isToadayBonus", true);
        saved().setInt("StoreDate", localTime().day);
    });
    open(DailyBonusAlert);
    return true;
}

// Offers lives to a player who has just tried to repeat a lost stage without a life.
bool Selection_Header_Btn::openLifeAlert() {
    // While another pop-up is up the flag stays set, so the offer waits instead of being lost.
    if (!state().isOpenLifeAlert || alertUp()) return false;
    state().isOpenLifeAlert = false;
    open(LifeAlert);
    return true;
}

}  // namespace game
