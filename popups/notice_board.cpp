#include "popups/notice_board.h"

#include <algorithm>
#include <array>

#include "core/admob_helper.h"
#include "core/progress.h"
#include "core/settings.h"
#include "engine/text_format.h"
#include "popups/board_parts.h"
#include "popups/next_job.h"

namespace game {

struct Notice {
    AlertKind kind;
    std::string button;
    void (*tapped)(AllAlert&);
    void (*build)(Sprite& board) = [](Sprite&) {};
};

namespace {

void closeBoard(AllAlert& alert) { alert.close(); }
void openMapOfWorld(AllAlert& alert) { alert.leaveFor(screens().map.at(state().WorldNo)); }

// The keys of all restaurants before the locked one, and how many open it.
void showKeys(Sprite& board) {
    const int before = state().FindKeyNo >= 1 && state().FindKeyNo <= 3 ? state().FindKeyNo : 4;
    board.addLabel(format("%d", keysUpTo(state().WorldNo, before)), brownText(40), {280, 203});
    board.addLabel(format("%d", state().LockKeyLevelNo), purpleText(35), {356, 203});
}

const std::array notices{
    Notice{LifeFullAlert, "alert_life1_button.png", closeBoard},
    Notice{UnlockKeyAlert, "alert_life1_button.png", findNextJob, showKeys},
    Notice{RateUsAlert, "alert_rate_us_button.png", [](AllAlert&) { AdmobHelper::showMoreApps(settings().storePage); },
           [](Sprite& board) {
               board.addSkeleton("alert_rateus", {256, 152}, 1)->play("animation", true);
           }},
    Notice{InviteAlert, "alert_invite_button1.png", [](AllAlert&) { AdmobHelper::SharePoster(); },
           [](Sprite& board) {
               board.addSkeleton("alert_invite_no", {166, 107})->play("animation", true);
           }},
    Notice{NewFoodAlert, "Alert_new_food_button.png", openMapOfWorld,
           [](Sprite& board) {
               board.addSprite(format("Alert_new_food_world%d_%d.png", state().WorldNo, state().MainLevelNumber),
                               board.centre());
           }},
    Notice{
        NewWorldAlert, "Alert_new_world_button.png", [](AllAlert& alert) { alert.leaveFor(screens().worldChoice); },
        [](Sprite& board) { board.addSprite(format("Alert_new_world%d.png", state().WorldNo + 1), board.centre()); }},
    Notice{WorldLockAlert, "alert_life1_button.png", closeBoard},
    Notice{InternetCheckAlert, "Alert_internet_check_button.png", closeBoard},
};

}  // namespace

NoticeBoard::NoticeBoard(AllAlert& alert)
    : Board(alert), notice_(*std::ranges::find(notices, alert.kind(), &Notice::kind)) {}

void NoticeBoard::build() {
    notice_.build(board_);
    alert_.addButton(notice_.button, {board_.centre().x, 71}, [this] { notice_.tapped(alert_); });
}

void NoticeBoard::closed() {
    if (notice_.kind == NewFoodAlert) {
        openMapOfWorld(alert_);  // there the next restaurant opens
    } else {
        alert_.remove();
    }
}

}  // namespace game
