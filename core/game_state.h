// The values that screens, pop-ups and kitchens share: one writes a value, another polls it in every frame. state() is
// the only instance. Values that must survive the end of the program are in engine/saved_values.h instead.
#pragma once

#include <array>
#include <string>
#include <vector>

#include "core/engine_names.h"
#include "engine/geometry.h"

namespace game {

enum AlertKind {
    NoAlert = 0,
    LevelStartAlert = 1,
    LevelDoneAlert = 2,
    LevelFailAlert = 3,
    LifeAlert = 4,
    LifeFullAlert = 5,
    WatchVideoAlert = 6,
    AchievementAlert = 9,
    TaskDoneAlert = 10,
    LevelTargetAlert = 11,
    PauseAlert = 12,
    AddCustomerAlert = 13,
    AddTimeAlert = 14,
    NoMoreJobAlert = 15,
    ResetAlert = 16,
    BoosterRewardAlert = 17,
    DailyBonusAlert = 18,
    UnlockKeyAlert = 19,
    SettingsAlert = 20,
    RateUsAlert = 21,
    ExtraChanceAlert = 23,
    InviteAlert = 24,
    NewFoodAlert = 25,
    NewWorldAlert = 26,
    WorldLockAlert = 27,
    InternetCheckAlert = 28,
};

enum RingAlertExtraKind { SocialAlert = 3, ExitAlert = 51 };

inline constexpr int AlertZOrder = 105;
inline constexpr int AlertTag = 999;  // a child with this tag is an open pop-up
inline constexpr int PanelRingAlertExtraTag = 1001;
inline constexpr int TitleRingAlertExtraTag = 1005;
inline constexpr int ShopRingAlertExtraTag = 1006;
inline constexpr int RingAlertClosed = 20;

// Another game of the publisher, as the web service describes it.
struct WebEntry {
    std::string picture;  // a web address, like the link
    std::string link;
    std::string name;
};

struct GameState {
    // The player's place in the campaign.
    int WorldNo = 0;              // 1..3
    int MainLevelNumber = 1;      // restaurant within the world, 1..5
    int LevelNumber = 1;          // 1..25, 0 on the title screen
    int SubLevelNumber = 1;       // stage, 1..3; 4 when the level is complete
    int Getno = 0;                // the level number shown in titles
    int FindKeyNo = 0;            // the restaurant before the locked one that was tapped
    int LockKeyLevelNo = 0;       // how many keys open the locked one
    int indexScene = 0;           // 0 on the title screen, otherwise 1
    bool isSubSelection = false;  // the level screen is open

    // Pop-ups.
    int AlertNo = LevelStartAlert;  // the AlertKind of the last opened pop-up, or NoAlert
    int AlertIndexEx = 0;           // the kind of the next RingAlertExtra, 0 once the player has answered it
    int RingIndex = 0;              // RingAlertClosed when a RingAlertExtra has closed

    // The result of a stage.
    int DoneTargetValue = 0;        // coins, items or likes at the end of the stage, as the boards show them
    int TotalLocalCoin = 0;         // coins earned in this stage, after a win including doubling
    bool isCondition1Fail = false;  // the first condition in the stage's list was broken
    bool isCondition2Fail = false;
    bool isDoubleCoinBoosterActive = false;
    bool isKeyAnimation = false;  // a key was earned; it flies to its sign on the level screen
    int DoneLevelCount = 0;       // stages won since the last offer to double the coins

    // Messages: set by one screen or pop-up, read and cleared by another.
    bool isLevelStart = false;              // the target intro has closed: customers may enter
    bool isOneTime = false;                 // the kitchen has started the stage
    bool isCustomerAdd_UseDiamond = false;  // the player has bought more customers
    bool isTimeFinish = false;              // the player has bought more time
    bool isGetChance = false;               // the player has bought another chance
    bool isOutOfTime_Ch_Close = false;      // the offer of more customers or more time was declined
    bool isChance_Close = false;            // the offer of another chance was declined
    bool isVideoForOffer = false;           // the purpose of the requested video; see core/reward_video.h
    bool isVideoForLife = false;
    bool isCoinDoubleAd = false;
    bool isLevelDone = false;              // the stage is won; the level screen has not shown its rewards yet
    bool isLevelFail = false;              // the stage is lost, unless an offer saves it
    bool isFindNewJob = false;             // the level screen must open the first unfinished level
    bool isOpenLifeAlert = false;          // Retry was tapped without a life: the header offers lives
    bool isBoosterRewardLifeZero = false;  // Play was tapped without a life: the level screen offers lives
    bool isLifeAdByDiamond = false;        // the lives board changed lives or diamonds: the header redraws both
    bool isCoinAddFromLevel = false;       // a won stage's coins fly to the header, which counts them on arrival
    bool isDiamondAddFromLevel = false;    // the same for its diamonds

    // Money, lives and timers. The totals are copies of saved values.
    int TotalCoin = 0;
    int TotalDiamond = 0;
    int TotalLife = 0;
    int CoinAddNo = 0;            // coins that a pop-up has paid and the header does not show yet
    int DiamonAddNo = 0;          // the same for diamonds
    int Delay_Value = 0;          // seconds until a reward reaches the header
    bool isAdActive = false;      // the game may ask for full-screen ads
    bool isAvail = false;         // an interstitial is ready
    int ScrollPositionGetNo = 0;  // the task at which the next task list opens

    // Kitchens.
    int Ch_StayTime = 0;                   // seconds of a customer's patience
    int Ch_Time = 0;                       // seconds between the first customers
    bool isAddMoreCustomerOrTime = false;  // more customers or time have been offered, which happens once per stage
    int soundply = 0;                      // sound effects of the cookers, the drink machine and the side machine
    int soundautofood = 0;
    int soundtapfood = 0;

    bool isSplash = true;  // play has not been pressed yet; until then the title screen may show news from the web
    std::vector<WebEntry> moreGames;      // empty until all their icons have been downloaded
    bool isNewGameTextureLoaded = false;  // the new game's icon has been downloaded

    bool isToldNotSaved = false;  // the player was told that progress can't be saved

    // Tables filled at launch.
    std::vector<std::string> AnimationList;  // by mood, without the customer's name
    // Seconds, by the level of the equipment.
    std::array<int, 5> FoodCookTime{};
    std::array<int, 5> JuiceMakeTime{};
    std::array<int, 5> OneTapMakeTime{};

    // Screen pixels per design point of the 1024 x 768 layout.
    float scaleX = 0;
    float scaleY = 0;
    float minscale = 0;  // the smaller one

    // Used only by core/unused/effects.cpp.
    int fryoil = 0;  // id of the looping frying sound
    bool ShowAddWork = false;
};

GameState& state();

void fillSharedTables();  // the customers' mood animations and the cooking times
void setLayoutScales(Size visible);

// A design point of the 1024 x 768 layout in screen pixels.
inline Point onScreen(Point design) { return {design.x * state().scaleX, design.y * state().scaleY}; }
inline Point onScreen(float x, float y) { return onScreen({x, y}); }
inline Scale screenScale() { return {state().scaleX, state().scaleY}; }

inline int kitchenNo() { return (state().WorldNo - 1) * 5 + state().MainLevelNumber; }

}  // namespace game
