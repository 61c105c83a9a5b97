// Decides how a stage ends: it counts customers or seconds, compares what was reached with the target, stops play when
// a condition is broken, offers a way on once, and opens the boards of a won or a lost stage.
#pragma once

#include <optional>

#include "core/game_state.h"
#include "core/stage_rules.h"
#include "popups/cook_note.h"

namespace game {

class Kitchen;

class StageEnd {
public:
    explicit StageEnd(Kitchen& kitchen) : kitchen_(kitchen) {}
    void begin();  // the numbers of the stage
    void build();  // the screen of a broken condition

    int TargetValue = 0;
    int TargetProgress = 0;  // items served or likes; coins are in TotalLocalCoin
    int LimitValue = 0;      // customers, or seconds left on a timed stage
    int CustomersLeft = 0;
    int DoneCustomers = 0;  // who have been served or have left, and have paid

    void startClock();                              // of a timed stage
    void customerSettled();                         // one more has been served or has left, and is about to pay
    void DecreaseCustomer();                        // in the header
    void CheckLevelDone();                          // after each payment; the last one decides a stage that is over
    void breakCondition(LevelCondition condition);  // if the stage forbids it
    bool tapConditionScreen();                      // false when it is not up
    bool over() const;                              // no seconds or customers are left: no tap counts any more
    bool seatsFill() const;                         // whether the next customers may come
    bool stopped() const { return ConditionScreen_->visible; }  // by a broken condition
    void answerOffers();                                        // what the pop-ups have left in the shared state

private:
    int stageCustomers() const;
    bool allPaid() const;  // no customer's coins are on their way to the header
    int reached() const;
    bool targetReached();
    void compareWithTarget();
    void StartTimer();
    void LevelDoneAction();
    void LevelFailAction();
    void SetFailCondition();
    void CallConditionFail();
    void showConditionScreen(bool up);
    void CallLevelFail(float delay);
    void openAfter(float delay, void (StageEnd::*open)());
    void openWonBoard();
    void openLostBoard();  // the offer of more time or customers, once in a stage, then the failed board
    void openBrokenConditionBoard();
    void openFailedBoard();

    void payVideo();
    void addCustomers(int guests);
    void addSeconds(int seconds);
    void playOn();

    Kitchen& kitchen_;
    Sprite* ConditionScreen_ = nullptr;
    CookNote ConditionNote_;
    std::optional<LevelCondition> broken_;
    int ConditionBreaks_ = 0;
    int settled_ = 0;
    int AddedCustomers_ = 0;
};

}  // namespace game
