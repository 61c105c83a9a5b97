// Every kind of pop-up, with what the frame builds for it. A new one is a row here and a Board of its own.
#include <vector>

#include "popups/board.h"
#include "popups/level_done_board.h"
#include "popups/level_failed_board.h"
#include "popups/level_start_board.h"
#include "popups/no_more_job_board.h"
#include "popups/offer_board.h"
#include "popups/pause_board.h"
#include "popups/target_intro.h"

namespace game {

namespace {

template <class Kind>
std::unique_ptr<Board> make(AllAlert& alert) {
    return std::make_unique<Kind>(alert);
}

using Opening = BoardRecord::Opening;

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

const std::vector<BoardRecord>& boards() {
    // Places are in the board picture's own pixels. A glow that does not fade in is there when the board opens.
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
    };
    return all;
}

}  // namespace

const BoardRecord* boardRecord(int kind) {
    for (const BoardRecord& board : boards())
        if (board.kind == kind) return &board;
    return nullptr;
}

}  // namespace game
