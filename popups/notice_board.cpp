/*
 * Drives a group of simple pop-ups from one table, in which each entry joins a board record with a
 * button picture, a tap action and optional extra drawing. noticeRecord() finds the record of a
 * kind, and its `make` creates a NoticeBoard, whose constructor looks up the same entry again by
 * the pop-up's kind. build() then draws the extras and connects the button. A new notice of this
 * sort needs only a new entry, unless closing it should lead somewhere special.
 */
#include "popups/notice_board.h"

#include <vector>

#include "core/admob_helper.h"
#include "core/progress.h"
#include "core/publisher.h"
#include "engine/text_format.h"
#include "popups/board_parts.h"
#include "popups/next_job.h"

namespace game {

// The actions are plain function pointers, so the lambdas in the table cannot capture anything and
// get the pop-up or the board as an argument. Entries that leave out `build` get one that draws
// nothing.
struct Notice {
    BoardRecord record;
    std::string button;
    void (*tapped)(AllAlert&);
    void (*build)(Sprite& board) = [](Sprite&) {};
};

namespace {

std::unique_ptr<Board> make(AllAlert& alert) { return std::make_unique<NoticeBoard>(alert); }
void closeBoard(AllAlert& alert) { alert.close(); }
// map.at() takes the world's number as it is, so it must be a valid index.
void openMapOfWorld(AllAlert& alert) { alert.leaveFor(screens().map.at(state().WorldNo)); }

// Shows how many keys the player has earned in the restaurants before the locked one, and how many open it.
void showKeys(Sprite& board) {
    // FindKeyNo counts only from 1 to 3, and anything else is treated as 4: a 2 stays 2, while 0
    // becomes 4.
    const int before = state().FindKeyNo >= 1 && state().FindKeyNo <= 3 ? state().FindKeyNo : 4;
    board.addLabel(format("%d", keysUpTo(state().WorldNo, before)), brownText(40), {280, 203});
    board.addLabel(format("%d", state().LockKeyLevelNo), purpleText(35), {356, 203});
}

// The table is built on the first call and stays unchanged until the program ends, so pointers to
// its entries remain valid. The actions for rating and inviting ignore the pop-up and leave it
// open. NewWorldAlert shows the world after the current one: in world 1 that is
// Alert_new_world2.png.
const std::vector<Notice>& notices() {
    static const std::vector<Notice> all{
        {{.kind = LifeFullAlert,
          .make = make,
          .picture = "alert_life1.png",
          .closeButton = {{465, 305}},
          .rainbow = 292,
          .glow = {"alert_life1_glow.png", {241, 160}},
          .burst = {"AlertBackParticle_life2.plist", {241, 160}}},
         "alert_life1_button.png",
         closeBoard},
        {{.kind = UnlockKeyAlert,
          .make = make,
          .picture = "alert_unlock_key.png",
          .rainbow = 318,
          .glow = {"alert_unlock_key_glow.png", {241, 159}},
          .burst = {"AlertBackParticle_life2.plist", {241, 160}}},
         "alert_life1_button.png",
         findNextJob,
         showKeys},
        {{.kind = RateUsAlert,
          .make = make,
          .picture = "alert_rate_us.png",
          .cover = "alert_rate_us_1.png",
          .closeButton = {{480, 540}},
          .rainbow = 564,
          .glow = {"alert_rate_us_glow.png", {251, 276}},
          .burst = {"AlertBackParticle.plist", {260, 280}}},
         "alert_rate_us_button.png",
         [](AllAlert&) { AdmobHelper::showMoreApps(publisher().storePage); },
         [](Sprite& board) {
             board.addSkeleton("alert_rateus", {256, 152}, 1)->play("animation", true);
         }},
        {{.kind = InviteAlert,
          .make = make,
          .picture = "alert_invite.png",
          .closeButton = {{718, 520}},
          .rainbow = 528,
          .glow = {"alert_invite_glow.png", {368, 268}},
          .burst = {"AlertBackParticle_reward.plist", {368, 268}}},
         "alert_invite_button1.png",
         [](AllAlert&) { AdmobHelper::SharePoster(); },
         [](Sprite& board) {
             board.addSkeleton("alert_invite_no", {166, 107})->play("animation", true);
         }},
        {{.kind = NewFoodAlert,
          .make = make,
          .picture = "Alert_new_food.png",
          .closeButton = {{485, 530}},
          .rainbow = 528,
          .glow = {"Alert_new_food_glow.png", {266, 260}},
          .burst = {"AlertBackParticle_new_food.plist", {266, 260}}},
         "Alert_new_food_button.png",
         openMapOfWorld,
         [](Sprite& board) {
             // World and restaurant choose the picture: world 2 with MainLevelNumber 3 gives
             // Alert_new_food_world2_3.png.
             board.addSprite(format("Alert_new_food_world%d_%d.png", state().WorldNo, state().MainLevelNumber),
                             board.centre());
         }},
        {{.kind = NewWorldAlert,
          .make = make,
          .picture = "Alert_new_world.png",
          .closeButton = {{760, 525}},
          .rainbow = 528,
          .glow = {"Alert_new_world_glow.png", {399, 266}},
          .burst = {"AlertBackParticle_new_world.plist", {399, 266}}},
         "Alert_new_world_button.png",
         [](AllAlert& alert) { alert.leaveFor(screens().worldChoice); },
         [](Sprite& board) { board.addSprite(format("Alert_new_world%d.png", state().WorldNo + 1), board.centre()); }},
        {{.kind = WorldLockAlert,
          .make = make,
          .picture = "Alert_world_lock.png",
          .closeButton = {{465, 305}},
          .rainbow = 292,
          .glow = {"alert_unlock_key_glow.png", {241, 158}},
          .burst = {"AlertBackParticle_life2.plist", {241, 160}}},
         "alert_life1_button.png",
         closeBoard},
        {{.kind = InternetCheckAlert,
          .make = make,
          .picture = "Alert_internet_check.png",
          .glow = {"Alert_internet_glow.png", {278, 168}},
          .burst = {"AlertBackParticle_life2.plist", {278, 168}}},
         "Alert_internet_check_button.png",
         closeBoard},
    };
    return all;
}

// Returns null for a kind that is not in the table, which noticeRecord() passes on, so callers
// must check for it.
const Notice* noticeOf(int kind) {
    for (const Notice& notice : notices())
        if (notice.record.kind == kind) return &notice;
    return nullptr;
}

}  // namespace

const BoardRecord* noticeRecord(int kind) {
    const Notice* notice = noticeOf(kind);
    return notice ? &notice->record : nullptr;
}

// The result of the search is used without a check, so the pop-up's kind must be one from the
// table. That holds when the board is created through the `make` of a record found here.
NoticeBoard::NoticeBoard(AllAlert& alert) : Board(alert), notice_(*noticeOf(alert.kind())) {}

void NoticeBoard::build() {
    notice_.build(board_);
    // The action is looked up through the board when the button is tapped, so the board has to
    // live as long as its button.
    alert_.addButton(notice_.button, {board_.centre().x, 71}, [this] { notice_.tapped(alert_); });
}

// Closing the new food notice leads to the same map as its button does, while other kinds simply
// disappear and leave the player on the current screen.
void NoticeBoard::closed() {
    if (notice_.record.kind == NewFoodAlert) {
        openMapOfWorld(alert_);  // the map shows how the next restaurant opens
    } else {
        alert_.remove();
    }
}

}  // namespace game
