/*
 * Offers lives and keeps its display current through poll(), which build() also calls once for the
 * first picture. Lives from the clock and from a video are noticed in the same way, by comparing
 * the saved number with lives_. While new lives are being announced, the countdown rests.
 */
#include "popups/life_board.h"

#include <utility>

#include "core/economy.h"
#include "core/reward_video.h"
#include "engine/saved_values.h"
#include "engine/text_format.h"
#include "popups/board_parts.h"

namespace game {
namespace {

constexpr int refillPrice = 100;  // in diamonds

bool canBuyLives() { return savedLives() < maxLives && state().TotalDiamond >= refillPrice; }

}  // namespace

void LifeBoard::build() {
    heart_ = board_.addProgressBar("alert_life_heart.png", Fill::fromBottom, {268, 293});
    clock_ = board_.addLabel("", purpleText(30), {268, 393});
    videoButton_ = alert_.addButton("alert_life_button2.png", {150, 71}, [] { askForVideo(VideoPays::Life); });
    refillButton_ = alert_.addButton("alert_life_button1.png", {380, 70}, [this] { buyLives(); });
    // Must come before the first poll(), which would otherwise announce the lives the player
    // already had.
    lives_ = savedLives();
    poll();
}

void LifeBoard::poll() {
    switchButton(videoButton_, savedLives() < maxLives, "alert_life_button2.png", "alert_life_button2_1.png");
    switchButton(refillButton_, canBuyLives(), "alert_life_button1.png", "alert_life_button1_1.png");
    // Due lives are added before the comparison below, so they are announced in the same poll.
    if (AddCalulatedLife()) state().isLifeAdByDiamond = true;  // the header shows it
    const int before = std::exchange(lives_, savedLives());
    if (lives_ > before) showNewLives(lives_ - before);
    if (!showsNewLives_) countDown();
}

void LifeBoard::countDown() {
    const TimeLeft left = timeLeft("Life", lifeMinutes);
    clock_->text = left.text();
    // The heart fills as time runs out: half of the time left gives 50, none gives 100.
    heart_->setPercentage(100 - static_cast<float>(left.seconds) * 100 / (lifeMinutes * 60));
}

void LifeBoard::showNewLives(int count) {
    showsNewLives_ = true;
    clock_->text = format("+%d", count);
    heart_->setPercentage(100);
    celebrate(&board_, heart_->position);
    // Drops the pending end of an earlier announcement, so a further life gets its full three
    // seconds.
    alert_.stopActions();
    alert_.run(sequence(wait(3), call([this] {
                            showsNewLives_ = false;
                            if (savedLives() == maxLives) alert_.close();
                        })));
}

void LifeBoard::buyLives() {
    if (!canBuyLives()) return;  // a video may have brought a life during the button's animation
    // Price and lives belong to one transaction, so neither is saved alone.
    saved().transaction([] {
        addDiamonds(-refillPrice);
        addLife(maxLives);
    });
    state().isLifeAdByDiamond = true;
    alert_.remove();
}

}  // namespace game
