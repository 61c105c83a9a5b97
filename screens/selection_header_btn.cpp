#include "screens/selection_header_btn.h"

#include <algorithm>

#include "core/economy.h"
#include "core/music.h"
#include "core/screens.h"
#include "engine/audio.h"
#include "engine/saved_values.h"
#include "engine/text_format.h"
#include "popups/all_alert.h"
#include "popups/board_parts.h"
#include "screens/screen.h"

namespace game {
namespace {

constexpr int buttonsZ = 4;
constexpr Colour brown{155, 82, 47};
constexpr Point heart{119, 33};

std::string number(int value) { return format("%d", value); }
std::string livesText() { return format("%d/", state().TotalLife); }

// What was won is still on its way to the label.
void showAmount(Label* label, const int& total, float afterSeconds) {
    label->run(sequence(wait(afterSeconds), call([label, &total] {
                            label->text = number(total);
                            sparkle(label, label->centre());
                        })));
}

}  // namespace

Selection_Header_Btn::Selection_Header_Btn() {
    if (savedMoment("Life").hour == 0) saveMoment("Life");
    addBoard();
    addMenu();
    addRewardButton("achievement_ani", {80, 630}, AchievementAlert);
    addRewardButton("watch_video_ani", {972, 480}, WatchVideoAlert);
    addRewardButton("invite_ani", {972, 350}, InviteAlert);
    if (state().isSubSelection) addRewardButton("giftbox_ani", {972, 210}, BoosterRewardAlert);

    if (saved().getInt("StoreDate") != localTime().day) saved().setBool("isToadayBonus", false);
    if (infiniteLife()) {
        CalculateInfiniteLifeTime();
        showInfiniteLife(true);
    }
    followMusicSetting();
    everyFrame("checkSchedule", [this] { checkSchedule(); });
}

void Selection_Header_Btn::addBoard() {
    const TextStyle large{.size = 30, .colour = brown};
    const TextStyle small{.size = 24, .colour = brown};
    loadEconomy();

    board_ = addSprite("header_board.png", onScreen(512, 738));
    board_->scale = state().minscale;
    livesSign_ = board_->add(std::make_unique<Node>());
    lives_ = livesSign_->addLabel(livesText(), large, {94, 38});
    livesSign_->addLabel(number(mostLives), large, {118, 38});
    clockSign_ = board_->add(std::make_unique<Node>());
    clockSign_->addSprite("header_board_heart_icon.png", {43, 38});
    minutes_ = clockSign_->addLabel("00:", small, {87, 38});
    seconds_ = clockSign_->addLabel("00", small, {121, 38});
    board_->addSprite(format("header_board_coin_%d.png", state().WorldNo), {268, 37});
    coins_ = board_->addLabel(number(state().TotalCoin), large, {353, 38});
    diamonds_ = board_->addLabel(number(state().TotalDiamond), large, {580, 38});
    showInfiniteLife(false);

    buttons_.push_back({board_->addSprite("selection_header_button.png", {162, 36}), [this] {
                            open(state().TotalLife == mostLives || infiniteLife() ? LifeFullAlert : LifeAlert);
                        }});
}

void Selection_Header_Btn::addRewardButton(const std::string& figure, Point at, AlertKind opens) {
    Skeleton* button = addSkeleton(figure, onScreen(at), buttonsZ);
    button->scale = state().minscale;
    button->play(figure, true);
    if (opens == WatchVideoAlert) button->attach(format("coin_%d", state().WorldNo));
    buttons_.push_back({button, [this, opens] { open(opens); }});
}

void Selection_Header_Btn::addMenu() {
    menu_ = addSprite("BT_menu.png", onScreen(75, 559), buttonsZ);
    menu_->scale = state().minscale;
    buttons_.push_back({menu_, [this] {
                            press(menu_, [] {});
                            for (Sprite* item : menuItems_) item->visible = !item->visible;
                        }});
    addMenuItem("BT_rate_us.png", 462, [this] { open(RateUsAlert); });
    addMenuItem("BT_daily_bonus.png", 366, [this] { open(DailyBonusAlert); });
    addMenuItem("BT_settings.png", 266, [this] { open(SettingsAlert); });
    addMenuItem("BT_world.png", 166, [] { openScreen(screens().worldChoice, slowFade); });
    addMenuItem("BT_home.png", 66, [] { openScreen(screens().title, slowFade); });
}

void Selection_Header_Btn::addMenuItem(const std::string& file, float y, std::function<void()> act) {
    Sprite* item = addSprite(file, onScreen(72, y), buttonsZ);
    item->scale = state().minscale;
    item->visible = false;
    menuItems_.push_back(item);
    buttons_.push_back({item, [this, item, act = std::move(act)] { press(item, act); }});
}

void Selection_Header_Btn::press(Node* button, std::function<void()> then) {
    pressed_ = button;
    button->run(sequence(squash(button->scale), call(std::move(then))));
}

bool Selection_Header_Btn::alertUp() const { return alertOpen(this) || (parent() && alertOpen(parent())); }

void Selection_Header_Btn::open(AlertKind kind) {
    if (!alertUp()) openAlert(this, kind);
}

bool Selection_Header_Btn::onTouchesBegan(Point at) {
    const auto hit =
        std::ranges::find_if(buttons_, [at](const Button& b) { return b.node->visible && b.node->hit(at); });
    if (hit == buttons_.end()) return false;
    if (pressed_ && pressed_->busy()) return true;
    audio().play("button.mp3");
    hit->tapped();
    return true;
}

void Selection_Header_Btn::checkSchedule() {
    if (openDailyBonus()) return;
    GameState& s = state();
    if (s.isOpenLifeAlert && !alertUp()) {
        s.isOpenLifeAlert = false;
        open(LifeAlert);
        return;
    }
    bookRewards();
    if (s.isVideoForLife && saved().getBool("V4VC_VideoAdd") && s.AlertNo != DailyBonusAlert) {
        s.isVideoForLife = false;
        saved().setBool("V4VC_VideoAdd", false);
        LifeAddAction();
    }
    if (s.AlertNo != LifeAlert) CalculateTime();  // that board has a clock of its own
    if (s.isInfiniteLifeAdd || saved().getBool("isLifeAddWhenRunningLife")) startInfiniteLife();
}

// By itself once a day.
bool Selection_Header_Btn::openDailyBonus() {
    if (saved().getBool("isToadayBonus") || alertUp()) return false;
    saved().together([] {
        saved().setBool("isToadayBonus", true);
        saved().setInt("StoreDate", localTime().day);
    });
    open(DailyBonusAlert);
    return true;
}

void Selection_Header_Btn::bookRewards() {
    GameState& s = state();
    const auto delay = static_cast<float>(s.Delay_Value);
    if (s.isLifeAdByDiamond) {
        s.isLifeAdByDiamond = false;
        diamonds_->text = number(s.TotalDiamond);
        AddLife();
        sparkle(board_, heart);
    }
    if (s.CoinAddNo > 0) {
        addCoins(s.CoinAddNo);
        s.CoinAddNo = 0;
        showAmount(coins_, s.TotalCoin, 1);
    }
    if (s.isCoinAddFromLevel) {
        s.isCoinAddFromLevel = false;
        showAmount(coins_, s.TotalCoin, delay);
    }
    if (s.DiamonAddNo > 0 && !s.isVideoForLife) {
        addDiamonds(s.DiamonAddNo);
        s.DiamonAddNo = 0;
        showAmount(diamonds_, s.TotalDiamond, delay);
        board_->run(sequence(wait(delay), playSound("particle.mp3")));
    }
    if (s.isDiamondAddFromLevel) {
        s.isDiamondAddFromLevel = false;
        showAmount(diamonds_, s.TotalDiamond, delay);
    }
}

void Selection_Header_Btn::LifeAddAction() {
    if (savedLives() == mostLives) return;
    addLife();
    AddLife();
    sparkle(board_, heart);
}

void Selection_Header_Btn::AddLife() {
    state().TotalLife = savedLives();
    lives_->text = livesText();
}

void Selection_Header_Btn::CalculateTime() {
    if (AddCalulatedLife()) AddLife();
}

void Selection_Header_Btn::startInfiniteLife() {
    state().isInfiniteLifeAdd = false;
    saved().together([] {
        saved().setBool("IsInfiniteLifeStart", true);
        saved().setBool("isLifeAddWhenRunningLife", false);
    });
    showInfiniteLife(true);
}

void Selection_Header_Btn::CalculateInfiniteLifeTime() {
    const TimeLeft left = timeLeft("InfiniteLife", saved().getInt("LifeTimeValue"));
    state().LifeMinCount = left.minutes;
    state().LifeSecCount = left.seconds;
}

void Selection_Header_Btn::showInfiniteLife(bool running) {
    livesSign_->visible = !running;
    clockSign_->visible = running;
    unschedule("StartTimer");
    if (!running) return;
    showTimeLeft({state().LifeMinCount, state().LifeSecCount});
    every("StartTimer", 1, [this] { StartTimer(); });
}

void Selection_Header_Btn::showTimeLeft(const TimeLeft& left) {
    minutes_->text = left.minutesText();
    seconds_->text = left.secondsText();
}

void Selection_Header_Btn::StartTimer() {
    TimeLeft left{state().LifeMinCount, state().LifeSecCount};
    left.tick();
    state().LifeMinCount = left.minutes;
    state().LifeSecCount = left.seconds;
    showTimeLeft(left);
    if (!left.over()) return;
    saved().together([] {
        saved().setInt("LifeTimeValue", 0);
        saved().setBool("IsInfiniteLifeStart", false);
    });
    showInfiniteLife(false);
}

}  // namespace game
