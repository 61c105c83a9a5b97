/*
 * Picks a poster by its number, gets its picture and lets it fly in. NextPoster goes through
 * request, which downloads the picture if no current copy is kept; LastPoster shows a kept copy or
 * closes. The saved values carry the link, the kept mark and the turn from one showing to the
 * next, and leave moves the turn on.
 */
#include "screens/unopened/ring_alert.h"

#include "core/admob_helper.h"
#include "engine/audio.h"
#include "engine/files.h"
#include "engine/pictures.h"
#include "engine/saved_values.h"
#include "engine/text_format.h"
#include "popups/board_parts.h"
#include "screens/screen.h"

namespace game {
namespace {

constexpr int posters = 5;

}  // namespace

// NextPoster takes the number whose turn it is, from 1 to 5. LastPoster takes the number that
// leave saved.
RingAlert::RingAlert(PosterKind kind)
    : kind_(kind),
      number_(kind == NextPoster ? saved().getIntWithin("getPosterTurnIndex", 1, posters)
                                 : saved().getInt("lastPosterWas")) {
    if (kind == NextPoster && WebService::reachable()) {
        request();
    } else if (kind == LastPoster && kept()) {
        show();
    } else {
        endAtOnce();
    }
}

std::string RingAlert::keptKey() const { return format("isWebPosterLoadedInCache%d", number_); }
std::string RingAlert::linkKey() const { return format("webPosterGameLink%d", number_); }
std::string RingAlert::file() const { return writablePath() + format("webPoster%d.png", number_); }
// The mark alone isn't enough, because the file may have gone since it was set.
bool RingAlert::kept() const { return saved().getBool(keptKey()) && fileExists(file()); }

void RingAlert::request() {
    const std::string picture = portrait() ? "bannerportrait" : "bannerlandscape";
    web_.fetchEntries({"banner", "bannerFile.json", format("banner%d", number_), picture}, [this](const auto& entries) {
        if (entries.empty()) return end();
        const WebEntry& poster = entries.back();
        // A new link means a new poster. Clearing the mark makes kept() false below, so the
        // picture is fetched again over the old file. One transaction keeps the new link from
        // being stored beside the old mark.
        if (saved().getText(linkKey()) != poster.link) {
            saved().transaction([&] {
                saved().setText(linkKey(), poster.link);
                saved().setBool(keptKey(), false);
            });
        }
        if (kept()) return show();
        web_.fetchPicture(poster.picture, file(), [this](bool arrived) {
            if (!arrived || !state().isSplash) return end();
            show();
        });
    });
}

void RingAlert::show() {
    addDimmer(this, 0, -1)->run(fadeTo(1, 145));
    poster_ = portrait() ? addBoard("web_posterPortrait.png", onScreen(512, -1500), {655, 885})
                         : addBoard("web_poster1.png", onScreen(512, -1500), {885, 655});
    poster_->scale = state().minscale;
    showInstead(poster_, file());
    // The poster rises from below the screen to 30 above its resting height, drops to 30 under it
    // and settles at 384.
    poster_->run(
        sequence(moveTo(0.4f, onScreen(512, 414)), moveTo(0.2f, onScreen(512, 354)), moveTo(0.2f, onScreen(512, 384))));
}

void RingAlert::tapped(Point at) {
    // WebPopUp passes taps on only after addBoard, so poster_ is set here. A tap on LastPoster
    // opens nothing.
    if (kind_ != NextPoster || state().AlertIndexEx != 0 || !poster_->hit(at)) return;
    audio().play("button.mp3");
    AdmobHelper::showMoreApps(saved().getText(linkKey()));
}

Action RingAlert::leave() {
    if (kind_ == LastPoster) return WebPopUp::leave();
    // The turn moves on when the player closes the poster, not when it arrives. After poster 2
    // comes 2 % 5 + 1 = 3, and after poster 5 comes 5 % 5 + 1 = 1.
    saved().transaction([this] {
        saved().setBool(keptKey(), true);
        saved().setInt("lastPosterWas", number_);
        saved().setInt("getPosterTurnIndex", number_ % posters + 1);
    });
    return sequence(moveTo(0.3f, onScreen(512, 414)), moveTo(0.3f, onScreen(512, 354)),
                    moveTo(0.4f, onScreen(512, -1500)));
}

}  // namespace game
