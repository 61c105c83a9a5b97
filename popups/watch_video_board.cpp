/*
 * Pays one reward per watched video out of a fixed table, and keeps the place in that table in
 * saved values so that it outlasts the board. build() reads the place and makes the pictures
 * before the show functions set them. From then on poll() refreshes the pause and looks for a due
 * reward; reveal() displays it, and its callback goOn() clears the due flag, moves the place on,
 * saves it and redraws.
 */
#include "popups/watch_video_board.h"

#include "core/countdown.h"
#include "core/reward_video.h"
#include "engine/saved_values.h"
#include "engine/text_format.h"
#include "popups/board_parts.h"
#include "popups/reward_show.h"

namespace game {
namespace {

using Bunch = std::array<Reward, 5>;

// The row is BunchNo - 1 and the column RewardAdNo - 1. showBunch() adds pictures just for coins
// and DoubleCoin, so changing another reward here changes what is paid but not what the board
// shows.
constexpr std::array<Bunch, 5> series{{
    {diamonds(2), diamonds(4), coins(40), oneBooster(UltraCooker), minutesOfLife(10)},
    {coins(20), coins(60), minutesOfLife(15), diamonds(3), oneBooster(InstantCook)},
    {diamonds(2), coins(40), diamonds(3), minutesOfLife(10), oneBooster(DoubleCoin)},
    {coins(40), diamonds(3), diamonds(4), oneBooster(UltraCooker), minutesOfLife(15)},
    {diamonds(2), coins(20), coins(40), minutesOfLife(10), oneBooster(DoubleCoin)},
}};
constexpr int last = 5;  // the last bunch, and the last video of a bunch

constexpr std::array<float, 5> columns{110, 245, 375, 510, 645};
constexpr float rewardHeight = 406;

}  // namespace

void WatchVideoBoard::build() {
    // Both numbers must lie in 1 to 5, because they are used minus 1 as indices and at() throws
    // outside the table.
    BunchNo = saved().getIntWithin("BunchCount", 1, last);
    RewardAdNo = saved().getIntWithin("VideoAdCount", 1, last);
    addColumns();
    addBar();
    clockBox_ = board_.addSprite("alert_watch_ad_clock_box.png", {board_.centre().x, 216}, 1);
    clock_ = clockBox_->addLabel("", purpleText(30), {112, 27});
    videoButton_ = alert_.addButton("alert_watch_ad_button.png", {board_.centre().x, 71},
                                    [] { askForVideo(VideoPays::NextOfSeries); });
    showBunch();
    showProgress();
    showPause();
}

void WatchVideoBoard::addColumns() {
    for (int i = 0; i < last; ++i) {
        covers_.at(i) = board_.addSprite("alert_watch_ad_box.png", {columns.at(i), rewardHeight}, 1);
        covers_.at(i)->addSprite("alert_watch_right_sign.png", covers_.at(i)->centre() - Point{0, 41});
    }
}

void WatchVideoBoard::addBar() {
    const Point middle{board_.centre().x, 291};
    Sprite* back = board_.addSprite("alert_watch_progressBar_1.png", middle, 1);
    bar_ = back->addProgressBar("alert_watch_progressBar_2.png", Fill::fromLeft, back->centre());
    board_.addSprite("alert_watch_progressBar_3.png", middle, 1);
    barMarker_ = board_.addSprite("alert_watch_progressBar_4.png", middle, 1);
    barMarker_->visible = false;
}

void WatchVideoBoard::showBunch() {
    if (bunch_) bunch_->remove();
    bunch_ = board_.addSprite(format("alert_watch_ad_box_%d.png", BunchNo), {383, 278});
    for (int i = 0; i < last; ++i) {  // coins and their booster look different in each world
        const Reward& reward = series.at(BunchNo - 1).at(i);
        // Turns a place on the board into one inside the bunch picture. The first column lies at
        // 110 - 383 = -273 and 406 - 278 = 128 from its centre.
        const Point at = bunch_->centre() + Point{columns.at(i), rewardHeight} - bunch_->position;
        if (reward.kind == Reward::Kind::Coins)
            bunch_->addSprite(format("alert_watch_coin_%d.png", state().WorldNo), at);
        if (reward.booster == DoubleCoin) bunch_->addSprite(format("alert_watch_booster_%d.png", state().WorldNo), at);
    }
}

void WatchVideoBoard::showProgress() {
    for (int i = 0; i < last; ++i) covers_.at(i)->visible = i + 1 < RewardAdNo;
    // Video 1 gives 0, video 3 gives 50 and video 5 gives 100, so the bar is already full while
    // the fifth video is still to come.
    bar_->setPercentage(static_cast<float>(25 * (RewardAdNo - 1)));
}

void WatchVideoBoard::poll() {
    showPause();
    if (!board_.busy() && !revealed_ && videoRewardDue()) reveal();
}

void WatchVideoBoard::reveal() {
    // The reward stays due until goOn(), so without this flag the next poll() would open a second
    // display.
    revealed_ = true;
    const Reward& reward = series.at(BunchNo - 1).at(RewardAdNo - 1);
    alert_.add(std::make_unique<RewardShow>(std::vector{reward}, [this] { goOn(); }), RewardShow::zOrder);
}

void WatchVideoBoard::goOn() {
    revealed_ = false;
    setVideoRewardDue(false);  // not earlier: if the app is closed before, the reward is still due the next time
    // Worked out before RewardAdNo changes, since the marker and the step to the next bunch both
    // depend on the video just paid.
    const bool bunchIsDone = RewardAdNo == last;
    barMarker_->setPicture(format("alert_watch_progressBar_%d.png", RewardAdNo + 3));
    barMarker_->visible = !bunchIsDone;
    RewardAdNo = bunchIsDone ? 1 : RewardAdNo + 1;
    saved().setInt("VideoAdCount", RewardAdNo);
    if (bunchIsDone) {
        // Bunch 2 leads to 3, and bunch 5 gives 5 % 5 + 1 = 1.
        BunchNo = BunchNo % last + 1;
        saved().setInt("BunchCount", BunchNo);
        beginVideoPause();
        showBunch();
    }
    showProgress();
}

void WatchVideoBoard::showPause() {
    clockBox_->visible = updateVideoPause();
    clock_->text = timeLeft("VideoAd", videoMinutes).text();
    switchButton(videoButton_, !clockBox_->visible, "alert_watch_ad_button.png", "alert_watch_ad_button1.png");
}

}  // namespace game
