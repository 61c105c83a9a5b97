/*
 * Follows a stage from its target and limit to the board with its result. Customers are counted
 * twice, when they settle and when they have paid, and the result is compared only once the stage
 * is over and both counts agree. A broken condition skips that comparison: it pauses play, shows a
 * note, and leads to an extra chance or to the failed board. Boards open through openAfter(), and
 * their answers come back as flags in the shared state, which answerOffers() turns into more
 * customers, more seconds or a lost stage.
 */
#include "kitchens/stage_end.h"

#include <utility>

#include "core/machine_sounds.h"
#include "core/progress.h"
#include "core/reward_video.h"
#include "kitchens/kitchen.h"
#include "popups/all_alert.h"
#include "popups/board_parts.h"

namespace game {
namespace {

constexpr char clockCall[] = "StartTimer";
constexpr char endBoard[] = "end board";
constexpr int warningSeconds = 3;
constexpr int secondsForDiamonds = 30;
constexpr int secondsForVideo = 10;

const char* reason(LevelCondition condition) {
    switch (condition) {
        case LevelCondition::Burn: return "Don't burn out food.";
        case LevelCondition::Dustbin: return "Don't throw away food in this level.";
        default: return "Keep customers happy and let nobody leaves.";
    }
}

}  // namespace

void StageEnd::begin() {
    TargetValue = currentLevelTarget();
    CustomersLeft = stageCustomers();
    LimitValue = kitchen_.rule.timed() ? kitchen_.orders.seconds : stageCustomers();
}

void StageEnd::build() {
    ConditionScreen_ = addDimmer(&kitchen_, 150);
    ConditionScreen_->globalZ = 2;
    ConditionScreen_->visible = false;
    ConditionNote_ = addCookNote(&kitchen_, {512, 384}, 30, CookMood::Sad);
    ConditionNote_.panel->globalZ = 3;
    ConditionNote_.panel->addLabel("Tap to go on",
                                   {.size = 27, .colour = {255, 255, 255}, .outline = 2, .outlineColour = {60, 30, 20}},
                                   {442, 34});
}

int StageEnd::stageCustomers() const { return kitchen_.orders.customers(); }

// The end of a stage

bool StageEnd::over() const {
    return kitchen_.rule.timed() ? LimitValue == 0 : settled_ == stageCustomers() + AddedCustomers_;
}

// Customers settle first and pay later, so the counts differ while a payment is on its way.
bool StageEnd::allPaid() const { return DoneCustomers == settled_; }

int StageEnd::reached() const {
    return kitchen_.rule.target == TargetKind::Coins ? state().TotalLocalCoin : TargetProgress;
}

void StageEnd::customerSettled() { ++settled_; }

void StageEnd::DecreaseCustomer() {
    if (kitchen_.rule.timed() || CustomersLeft < 1) return;
    kitchen_.header.showLimit(--CustomersLeft);
    if (CustomersLeft == 1) kitchen_.header.warn();
}

void StageEnd::CheckLevelDone() {
    if (kitchen_.playing() && over() && allPaid()) compareWithTarget();
}

void StageEnd::startClock() {
    if (kitchen_.rule.timed()) kitchen_.every(clockCall, 1, [this] { StartTimer(); });
}

void StageEnd::StartTimer() {
    // The clock stands still under a pop-up or a condition note. It also stays at 0 after running
    // out, until addSeconds() sets it again.
    if (alertOpen(&kitchen_) || state().isLevelFail || stopped() || LimitValue == 0) return;
    kitchen_.header.showLimit(--LimitValue);
    if (LimitValue == warningSeconds) kitchen_.header.warn();
    if (LimitValue > 0 || !kitchen_.playing()) return;
    state().isCondition1Fail = true;  // the clock is the first condition of every timed stage
    state().isCondition2Fail = false;
    // If a payment is still due, this does nothing, and the check after that payment ends the
    // stage.
    CheckLevelDone();
}

bool StageEnd::targetReached() {
    const bool doubled = kitchen_.rule.target == TargetKind::Coins && state().isDoubleCoinBoosterActive;
    // With the booster, 150 coins count as 300. The result is also stored in the shared state, so
    // asking has a side effect.
    state().DoneTargetValue = doubled ? 2 * reached() : reached();
    return state().DoneTargetValue >= TargetValue;
}

// A stage without a clock can be won with the customers that its offer brings.
bool StageEnd::canBeWon() {
    return !kitchen_.rule.timed() || DoneCustomers < kitchen_.customers.count() || targetReached();
}

void StageEnd::compareWithTarget() { targetReached() ? LevelDoneAction() : LevelFailAction(); }

void StageEnd::LevelDoneAction() {
    state().isLevelDone = true;
    state().isLevelFail = false;
    saveWonStage();
    openAfter(1, &StageEnd::openWonBoard);
}

void StageEnd::LevelFailAction() {
    state().isLevelFail = true;
    openAfter(1, &StageEnd::openLostBoard);
}

// Opens a board as soon as no other pop-up is open and all customers have paid.
void StageEnd::openAfter(float delay, void (StageEnd::*open)()) {
    // After the delay, a check on each frame waits until the way is free, then unschedules itself
    // so that the board opens once.
    kitchen_.run(sequence(wait(delay), call([this, open] {
                              kitchen_.everyFrame(endBoard, [this, open] {
                                  if (alertOpen(&kitchen_) || !allPaid()) return;
                                  kitchen_.unschedule(endBoard);
                                  showConditionScreen(false);
                                  (this->*open)();
                              });
                          })));
}

void StageEnd::openWonBoard() {
    kitchen_.PauseAction();
    StopSound();
    openAlert(&kitchen_, LevelDoneAlert);
}

// Customers who left angry in the meantime have paid for what they got, which can be enough to reach the target.
void StageEnd::openLostBoard() {
    // The exchange marks the offer as made even if canBeWon() then turns it down. When the stage
    // is lost again, the flag is already true and the failed board follows.
    if (targetReached()) {
        LevelDoneAction();
    } else if (std::exchange(state().isAddMoreCustomerOrTime, true) || !canBeWon()) {
        openFailedBoard();
    } else {
        kitchen_.PauseAction();
        openAlert(&kitchen_, kitchen_.rule.timed() ? AddTimeAlert : AddCustomerAlert);
    }
}

void StageEnd::openBrokenConditionBoard() {
    // The target isn't compared here: a broken condition loses the stage even if enough was
    // reached.
    state().DoneTargetValue = reached();
    openFailedBoard();
}

void StageEnd::openFailedBoard() {
    StopSound();
    openAlert(&kitchen_, LevelFailAlert);
}

// Broken conditions

void StageEnd::breakCondition(LevelCondition condition) {
    // Place 0 means that the stage doesn't have this condition. While a note is up, further breaks
    // are ignored, so broken_ keeps the one that the player is reading about.
    if (kitchen_.rule.place(condition) == 0 || !kitchen_.playing() || over() || stopped()) return;
    broken_ = condition;
    SetFailCondition();
    CallConditionFail();
}

void StageEnd::SetFailCondition() {
    state().isCondition1Fail = kitchen_.rule.place(*broken_) == 1;
    state().isCondition2Fail = kitchen_.rule.place(*broken_) == 2;
}

void StageEnd::CallConditionFail() {
    kitchen_.PauseAction();
    kitchen_.TouchStatus(false);
    // With taps off for 0.3 seconds, a tap meant for the kitchen can't close the note before it is
    // seen.
    kitchen_.run(sequence(wait(0.3f), call([this] { kitchen_.TouchStatus(true); })));
    ConditionNote_.text->text = reason(*broken_);
    showConditionScreen(true);
}

// This visibility is also what stopped() reads, so hiding the note lets the clock and the seats go
// on.
void StageEnd::showConditionScreen(bool up) { ConditionScreen_->visible = ConditionNote_.panel->visible = up; }

bool StageEnd::tapConditionScreen() {
    if (!stopped()) return false;
    showConditionScreen(false);
    // Only the first break in a stage can bring an offer. The counter rises even if the stage
    // can't be won, and each later break loses at once.
    if (ConditionBreaks_++ == 0 && canBeWon()) {
        openAlert(&kitchen_, ExtraChanceAlert);
    } else {
        CallLevelFail(0.2f);
    }
    return true;
}

void StageEnd::CallLevelFail(float delay) {
    state().isLevelFail = true;
    SetFailCondition();
    openAfter(delay, &StageEnd::openBrokenConditionBoard);
}

bool StageEnd::seatsFill() const { return kitchen_.playing() && !over() && !stopped(); }

// Offers

void StageEnd::answerOffers() {
    GameState& answers = state();
    // The video comes first, since it needs the offer to be still open. The other flags are
    // cleared as they are read, so that each answer acts once.
    if (answers.isVideoForOffer && videoRewardDue()) payVideo();
    if (std::exchange(answers.isCustomerAdd_UseDiamond, false)) addCustomers(3);
    if (std::exchange(answers.isTimeFinish, false)) addSeconds(secondsForDiamonds);
    if (std::exchange(answers.isGetChance, false)) takeChance(secondsForDiamonds);
    if (std::exchange(answers.isOutOfTime_Ch_Close, false)) compareWithTarget();
    if (std::exchange(answers.isChance_Close, false)) CallLevelFail(0);
}

void StageEnd::payVideo() {
    // The kind must be read before the alert is removed, because it decides what the video pays
    // for.
    const AlertKind offer = openAlertKind(&kitchen_);
    if (offer == NoAlert) return;  // bought or declined before the video came
    setVideoRewardDue(false);
    forgetVideoRequest();
    kitchen_.removeChild(AlertTag);
    if (offer == ExtraChanceAlert) {
        takeChance(secondsForVideo);
    } else if (offer == AddTimeAlert) {
        addSeconds(secondsForVideo);
    } else {
        addCustomers(1);
    }
}

void StageEnd::addCustomers(int count) {
    // Raising the number of expected customers makes over() false again: after 10 of 10 have
    // settled, 3 more move the end to 13. The header counts just the new ones.
    AddedCustomers_ = CustomersLeft = count;
    kitchen_.header.showLimit(count);
    kitchen_.header.calm();
    playOn();
    kitchen_.customers.ExtraCharcterEntry(count);
}

void StageEnd::addSeconds(int seconds) {
    state().isCondition1Fail = false;
    LimitValue = seconds;
    kitchen_.header.showLimit(seconds);
    kitchen_.header.calm();
    playOn();
}

// On a timed stage, a chance leaves at least the time that the other offer sells for the same price.
void StageEnd::takeChance(int leastSeconds) {
    // With 12 seconds left, a chance worth 30 sets the clock to 30; with 45 left, the clock keeps
    // its 45. addSeconds() calls playOn() itself, hence the return.
    if (kitchen_.rule.timed() && LimitValue < leastSeconds) return addSeconds(leastSeconds);
    playOn();
}

// Without new patience, the next customer would turn angry a few seconds after the player has paid.
void StageEnd::playOn() {
    if (kitchen_.rule.place(LevelCondition::Angry)) kitchen_.customers.refillPatience();
    // While this flag is set, StartTimer() returns early and the clock wouldn't move.
    state().isLevelFail = false;
    kitchen_.ResumeAction();
    kitchen_.customers.fillFreedSeats();
}

}  // namespace game
