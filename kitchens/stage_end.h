// Decides when and how a stage ends. It counts customers or seconds, compares the result with the target, stops play
// when a condition is broken, and opens the boards with the offers and the result.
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
    void begin();  // sets the target and the limit
    void build();  // adds the screen that shows a broken condition

    int TargetValue = 0;
    int TargetProgress = 0;  // served items or likes; coins are counted in TotalLocalCoin
    int LimitValue = 0;      // number of customers, or the seconds left on a timed stage
    int CustomersLeft = 0;
    int DoneCustomers = 0;  // customers who have left or been served, and have paid

    void startClock();                              // does nothing if the stage isn't timed
    void customerSettled();                         // call this when a customer is served or leaves, before the payment
    void DecreaseCustomer();                        // counts the header's customers down
    void CheckLevelDone();                          // call this after each payment
    void breakCondition(LevelCondition condition);  // ignored if the stage has no such condition
    bool tapConditionScreen();                      // false if the screen isn't visible
    bool over() const;                              // no seconds or customers are left, so taps no longer count
    bool seatsFill() const;                         // whether new customers may enter
    bool stopped() const { return ConditionScreen_->visible; }  // a broken condition is on the screen
    void answerOffers();                                        // reads the pop-ups' answers from the shared state

private:
    int stageCustomers() const;
    bool allPaid() const;  // false while a customer's coins are flying to the header
    int reached() const;
    bool targetReached();
    bool canBeWon();  // false if the target is missed and nobody comes any more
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
    void openLostBoard();  // offers more time or customers; the second time it is the failed board
    void openBrokenConditionBoard();
    void openFailedBoard();

    void payVideo();
    void addCustomers(int count);
    void addSeconds(int seconds);
    void takeChance(int leastSeconds);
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
