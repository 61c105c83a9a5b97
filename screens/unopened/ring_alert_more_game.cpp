/*
 * Shows a scrolling board of games with their icons. With a list in state() the board opens at
 * once. Otherwise a waiting picture covers the screen while request gets the list and fetchIcon
 * gets the icons in order; the first icon opens the board and the others fill it while it is
 * already in use. The list goes into state() after the last icon.
 */
#include "screens/unopened/ring_alert_more_game.h"

#include "core/admob_helper.h"
#include "engine/audio.h"
#include "engine/files.h"
#include "engine/menu.h"
#include "engine/platform.h"
#include "engine/text_format.h"
#include "popups/board_parts.h"
#include "screens/screen.h"

namespace game {
namespace {

std::string iconFile(std::size_t number) { return writablePath() + format("moregame%d.png", number); }

}  // namespace

RingAlert_MoreGame::RingAlert_MoreGame() : games_(state().moreGames) {
    if (!games_.empty()) {
        open();
        // The icons are taken from their files without a check, because state() holds a list only
        // after its icons have all arrived.
        for (std::size_t i = 0; i < games_.size(); ++i) showIcon(i);
    } else if (WebService::reachable()) {
        request();
    } else {
        endAtOnce();
        showMessage("No connection to store", "Please check your internet connection and try again");
    }
}

void RingAlert_MoreGame::request() {
    connecting_ = add(std::make_unique<Node>(), 15);
    connecting_->addSprite("web_connecting_alert.png", onScreen(512, 384))->opacity = 145;
    Sprite* wheel = connecting_->addSprite("web_progress_loading.png", onScreen(512, 360));
    wheel->scale = state().minscale;
    wheel->run(forever(rotateBy(1.5f, 360)));
    web_.fetchEntries({"moregames", "moregame.json", "moregame", "icon", "appname"}, [this](const auto& entries) {
        // An empty list ends here, so fetchIcon(0) can rely on a first game.
        if (entries.empty()) return end();
        games_ = entries;
        fetchIcon(0);
    });
}

void RingAlert_MoreGame::fetchIcon(std::size_t number) {
    web_.fetchPicture(games_[number].picture, iconFile(number), [this, number](bool arrived) {
        // Without the first icon the board hasn't opened, so the pop-up closes. A later failure
        // leaves the board open but ends the chain: if icon 4 of 10 fails, icons 0 to 3 are shown
        // and the other boxes keep the plain picture. The list isn't stored then, and the next
        // opening downloads it again.
        if (!state().isSplash || (!arrived && number == 0)) return end();
        if (!arrived) return;
        if (number == 0) {
            // The waiting picture goes before the board comes. open must also run before showIcon,
            // as it fills icons_.
            connecting_->remove();
            open();
        }
        showIcon(number);
        if (number + 1 < games_.size()) {
            fetchIcon(number + 1);
        } else {
            state().moreGames = games_;
        }
    });
}

void RingAlert_MoreGame::open() {
    addDimmer(this, 145);
    const std::string ending = portrait() ? "1.png" : ".png";
    Sprite* board =
        addBoard("web_moregameAlert" + ending, onScreen(512, 384), portrait() ? Point{704, 987} : Point{788, 636});
    addBoxes(board);
    board->addSprite("web_alert_upper" + ending, portrait() ? board->centre() : Point{415.5f, 338}, 1);
    const float full = state().minscale;
    board->scale = 0;
    // The board grows to a tenth over its full size and then shrinks back to it.
    board->run(sequence(scaleTo(0.5f, 1.1f * full), scaleTo(0.2f, full)));
}

void RingAlert_MoreGame::addBoxes(Sprite* board) {
    constexpr float rowHeight = 128;
    const float width = board->size().width;
    // Two boxes share a row, so sixteen entries need 8 rows of 128, a height of 1024. That is more
    // than the visible 920 or 580, hence the scrolling.
    const float height = maxWebEntries / 2 * rowHeight;
    const float left = portrait() ? 192 : 210, right = portrait() ? 560 : 621;
    const float top = height - (portrait() ? 60 : 68);
    auto* view = board->add(std::make_unique<ScrollView>(Size{width, portrait() ? 920.0f : 580.0f}, Size{width, height},
                                                         ScrollView::Direction::vertical));
    view->position = {0, 18};
    for (std::size_t i = 0; i < maxWebEntries; ++i) {
        // There is a box for each possible entry. Those without a game get an empty one, and their
        // empty link makes a tap do nothing.
        const WebEntry game = i < games_.size() ? games_[i] : WebEntry();
        // Even numbers go left and odd ones right. In portrait, number 5 is in the right column
        // and two rows down: {560, 964 - 2 * 128} = {560, 708}.
        const Point at{i % 2 == 0 ? left : right, top - static_cast<float>(i / 2) * rowHeight};
        Sprite* box = view->addButton(portrait() ? "game_box1.png" : "game_box.png", at, [link = game.link] {
            if (link.empty()) return;
            audio().play("button.mp3");
            AdmobHelper::showMoreApps(link);
        });
        icons_.push_back(box->addSprite("web_icon.png", {59, 59.5f}));
        box->addLabel(game.name, {.size = 18, .colour = {0, 0, 0}}, {120, 90})->anchor = {0, 0.5f};
    }
}

void RingAlert_MoreGame::showIcon(std::size_t number) { showInstead(icons_[number], iconFile(number)); }

}  // namespace game
