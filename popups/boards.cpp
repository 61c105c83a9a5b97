// The list of all pop-ups. Those with only a message and one button are in notice_board.cpp.
#include <vector>

#include "popups/board.h"
#include "popups/booster_reward_board.h"
#include "popups/daily_bonus_board.h"
#include "popups/level_done_board.h"
#include "popups/level_failed_board.h"
#include "popups/level_start_board.h"
#include "popups/life_board.h"
#include "popups/no_more_job_board.h"
#include "popups/notice_board.h"
#include "popups/offer_board.h"
#include "popups/pause_board.h"
#include "popups/reset_board.h"
#include "popups/settings_board.h"
#include "popups/target_intro.h"
#include "popups/task_hint_board.h"
#include "popups/task_list_board.h"
#include "popups/watch_video_board.h"

namespace game {
namespace {

// Gives each Board class a plain function of the type that BoardRecord::make points to, so that a
// record can name its class before any pop-up exists. AllAlert calls it once its board's sprite is
// there. `Kind` has to derive from Board and be constructible from an AllAlert&.
template <class Kind>
std::unique_ptr<Board> make(AllAlert& alert) {
    return std::make_unique<Kind>(alert);
}

using Opening = BoardRecord::Opening;

// The record of the three offers, which differ only in kind and picture; a position changed here
// moves in all three. The glow is visible from the start, the burst comes late, and the opening is
// the default bounce. In `closeButton` the outer braces are for the optional and the inner ones
// for the point.
BoardRecord offer(AlertKind kind, const std::string& picture) {
    return {.kind = kind,
            .make = make<OfferBoard>,
            .picture = picture,
            .closeButton = {{552, 370}},
            .rainbow = 387,
            .glow = {"alert_time_add_glow.png", {288, 192}},
            .glowFadesIn = false,
            .burst = {"AlertBackParticle_add_time.plist", {288, 192}}};
}

// The table is built on the first call and stays until the program ends. It is const, so its
// entries never move and the pointers that boardRecord() hands out remain valid.
const std::vector<BoardRecord>& boards() {
    // An entry needs at least a kind, a `make` function and a picture. What it leaves out keeps
    // the default from BoardRecord: no cover, close button, rainbow, glow or burst, and a bouncing
    // opening. LevelTargetAlert, for example, gets only the dimmer and its board, which stretches
    // open. The fields have to stand in the order of their declaration, as C++ demands of
    // designated initializers. Without `closeButton`, the Board class itself has to offer a way
    // out, since the back key does nothing.
    static const std::vector<BoardRecord> all = {
        {.kind = LevelStartAlert,
         .make = make<LevelStartBoard>,
         .picture = "alert_start.png",
         .closeButton = {{480, 540}},
         .rainbow = 561,
         .glow = {"alert_start_glow.png", {251, 276}},
         .burst = {"AlertBackParticle.plist", {259, 280}}},
        {.kind = LevelDoneAlert,
         .make = make<LevelDoneBoard>,
         .picture = "alert_done1.png",
         .closeButton = {{480, 539}},
         .rainbow = 561,
         .glow = {"done_glow.png", {251, 276}},
         .burst = {"AlertBackParticle.plist", {260, 280}}},
        {.kind = LevelFailAlert,
         .make = make<LevelFailedBoard>,
         .picture = "alert_failed.png",
         .cover = "alert_failed_1.png",
         .closeButton = {{480, 540}},
         .rainbow = 561,
         .glow = {"alert_failed_glow.png", {251, 276}},
         .glowFadesIn = false},
        {.kind = LevelTargetAlert,
         .make = make<TargetIntro>,
         .picture = "start_note_board.png",
         .opening = Opening::stretch},
        {.kind = PauseAlert,
         .make = make<PauseBoard>,
         .picture = "alert_pause.png",
         .rainbow = 502,
         .glow = {"alert_pause_glow.png", {250, 246}},
         .glowFadesIn = false,
         .opening = Opening::atOnce},
        offer(AddCustomerAlert, "alert_customer_add.png"),
        offer(AddTimeAlert, "alert_time_add.png"),
        offer(ExtraChanceAlert, "alert_extra_chance.png"),
        {.kind = NoMoreJobAlert,
         .make = make<NoMoreJobBoard>,
         .picture = "alert_no_more_job.png",
         .cover = "alert_no_more_job_1.png",
         .closeButton = {{480, 540}},
         .rainbow = 561,
         .glow = {"alert_no_more_job_glow.png", {251, 276}},
         .burst = {"AlertBackParticle.plist", {259, 280}}},
        {.kind = LifeAlert,
         .make = make<LifeBoard>,
         .picture = "alert_life.png",
         .closeButton = {{514, 478}},
         .rainbow = 504,
         .glow = {"alert_life_glow.png", {266, 248}},
         .burst = {"AlertBackParticle_life1.plist", {266, 248}}},
        {.kind = WatchVideoAlert,
         .make = make<WatchVideoBoard>,
         .picture = "alert_watch_ad.png",
         .closeButton = {{732, 511}},
         .rainbow = 521,
         .glow = {"alert_watch_ad_glow.png", {378, 262}},
         .burst = {"AlertBackParticle_reward.plist", {378, 262}}},
        {.kind = AchievementAlert,
         .make = make<TaskListBoard>,
         .picture = "alert_achievement.png",
         .closeButton = {{624, 529}},
         .glow = {"alert_achievement_glow.png", {341, 266}},
         .burst = {"AlertBackParticle_acvhiment.plist", {341, 267}}},
        {.kind = TaskDoneAlert,
         .make = make<TaskHintBoard>,
         .picture = "alert_achievement_hint.png",
         .glow = {"alert_achievement_hint_glow.png", {288, 171}},
         .burst = {"AlertBackParticle_achiment_unlock.plist", {288, 172}}},
        {.kind = ResetAlert,
         .make = make<ResetBoard>,
         .picture = "alert_reset1.png",
         .cover = "alert_reset1_1.png",
         .rainbow = 524,
         .glow = {"alert_reset1_glow.png", {251, 276}},
         .burst = {"AlertBackParticle.plist", {259, 280}}},
        {.kind = BoosterRewardAlert,
         .make = make<BoosterRewardBoard>,
         .picture = "alert_booster_reward.png",
         .closeButton = {{617, 549}},
         .rainbow = 561,
         .glow = {"alert_booster_reward_glow.png", {322, 284}},
         .burst = {"AlertBackParticle_Booster.plist", {322, 284}}},
        {.kind = DailyBonusAlert,
         .make = make<DailyBonusBoard>,
         .picture = "alert_daily_bonus.png",
         .rainbow = 531,
         .glow = {"alert_daily_bonus_glow.png", {398, 268}},
         .burst = {"AlertBackParticle_reward.plist", {398, 268}}},
        {.kind = SettingsAlert,
         .make = make<SettingsBoard>,
         .picture = "alert_settings.png",
         .closeButton = {{470, 425}},
         .rainbow = 440,
         .glow = {"alert_settings_glow.png", {247, 222}},
         .burst = {"AlertBackParticle_Setting.plist", {247, 222}}},
    };
    return all;
}

}  // namespace

// Looks through this table first and then through the notices, so a kind listed here hides a
// notice of the same kind. Within the table the first match counts, so each kind should appear
// only once.
const BoardRecord* boardRecord(int kind) {
    // The loop variable has to be a reference: the address returned must be that of the entry in
    // the table, not that of a copy which ends with the loop.
    for (const BoardRecord& board : boards())
        if (board.kind == kind) return &board;
    // A null from here travels on through AllAlert::create() to openAlert(), which then resets
    // state().AlertNo and returns null as well.
    return noticeRecord(kind);
}

}  // namespace game
