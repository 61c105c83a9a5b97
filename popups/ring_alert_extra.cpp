/*
 * Builds one of two small boards and answers the taps on its buttons. openRingAlertExtra() locks
 * the opener's touches and adds the board. Each way of closing ends in closed(), which leaves a
 * message in RingIndex; the opener finds it through followRingAlertExtra() and unlocks its
 * touches.
 */
#include "popups/ring_alert_extra.h"

#include "core/admob_helper.h"
#include "core/publisher.h"
#include "engine/audio.h"
#include "engine/director.h"
#include "engine/platform.h"
#include "popups/board_parts.h"

namespace game {

// The kind is kept in a member because closeSoon() resets AlertIndexEx while the board is still
// there.
RingAlertExtra::RingAlertExtra() : Layer(true), isExitAlert_(state().AlertIndexEx == ExitAlert) {
    addDimmer(this, 180);
    if (isExitAlert_) {
        buildExit();
    } else {
        buildSocial();
    }
}

Sprite* RingAlertExtra::addButton(const std::string& file, Point at, std::function<void()> tapped) {
    Sprite* sprite = board_->addSprite(file, at);
    buttons_.push_back({sprite, std::move(tapped)});
    return sprite;
}

void RingAlertExtra::buildExit() {
    const bool onTitle = state().indexScene == 0;
    const float full = state().minscale;
    board_ = addSprite(onTitle ? "Alert_Exit2.png" : "Alert_Exit.png", onScreen(512, 384));
    board_->scale = full;
    board_->run(sequence(scaleTo(0.2f, 1.1f * full), scaleTo(0.2f, full)));

    if (onTitle) {
        addButton("BT_No.png", {361, 72}, [this] { closeSoon(); });
        addButton("BT_Yes.png", {161, 72}, [this] { closeApp(); });
        return;
    }
    addButton("alert_close.png", {483, 310}, [this] { closeSoon(); });
    addButton("BT_No_now.png", {161, 72}, [this] {
        audio().stopAll();
        closeSoon();
        // closeSoon() keeps the layer for another quarter of a second, so it is hidden here at
        // once.
        visible = false;
    });
    addButton("BT_Rateus.png", {361, 72}, [] {
        audio().play("button.mp3");
        AdmobHelper::showMoreApps(publisher().storePage);
    });
}

void RingAlertExtra::closeSoon() {
    state().AlertIndexEx = 0;
    audio().play("button.mp3");
    // The clock has to run for the timer below to fire.
    director().resume();
    once("someDelayToSet", 0.25, [this] { closed(); });
}

void RingAlertExtra::closeApp() {
    audio().stopAll();
    closeSoon();  // the board must not stay open if the activity keeps the app running
    // The last branch clears isAvail, so another call ends here unless something has set it again.
    if (!state().isAvail) {
        AdmobHelper::setValueForCheckScreen("closeApp1");
        return;
    }
    state().isAvail = false;
    AdmobHelper::setValueForCheckScreen("closeApp");
    AdmobHelper::loadAdmob();
}

void RingAlertExtra::buildSocial() {
    const float full = state().minscale;
    audio().play("popup_open.mp3");
    board_ = addSprite("social_media_alert.png", onScreen(512, 384));
    board_->scale = 0;
    // With three numbers, scaleTo() takes x and y separately: the board first grows 5% too flat,
    // then turns 5% too narrow, and settles at full size.
    board_->run(sequence(wait(0.2f), scaleTo(0.5f, full, 0.95f * full), scaleTo(0.3f, 0.95f * full, full),
                         scaleTo(0.3f, full)));

    fadeInLate(board_->addSprite("social_media_alert_glow.png", {233, 142}, -3));
    burstLate(board_->addParticles("AlertBackParticle_social.plist", {233, 142}, -4));
    // This button must be added first, because closeSocial() animates buttons_.front().
    addButton("alert_close.png", {443, 270}, [this] { closeSocial(); });
    addLink("BT_facebook.png", {120, 171}, publisher().socialPages[0]);
    addLink("BT_twitter.png", {240, 171}, publisher().socialPages[1]);
    addLink("BT_youtube.png", {360, 171}, publisher().socialPages[2]);
    Sprite* privacy = addLink("privacy.png", {240, 77}, publisher().privacyPage);
    Sprite* shine = privacy->addSprite("privacy1.png", privacy->centre());
    shine->visible = false;
    shine->run(forever(sequence(wait(0.2f), show(), wait(0.2f), hide())));
}

Sprite* RingAlertExtra::addLink(const std::string& file, Point at, const std::string& address) {
    Sprite* link = board_->addSprite(file, at);
    // The lambda is stored in buttons_ and outlives this call, so it needs its own copy of the
    // address.
    const auto follow = [this, link, address] {
        audio().play("button.mp3");
        // Touches stay off for the half second of the animation (0.2 + 0.2 + 0.1), so a second tap
        // can't open the page again.
        TouchStatus(false);
        link->run(sequence(scaleTo(0.2f, 0.9f), scaleTo(0.2f, 1), wait(0.1f), call([this, address] {
                               TouchStatus(true);
                               openAddress(address);
                           })));
    };
    buttons_.push_back({link, follow});
    return link;
}

void RingAlertExtra::closeSocial() {
    const float full = state().minscale;
    audio().play("button.mp3");
    TouchStatus(false);
    buttons_.front().sprite->run(sequence(scaleTo(0.2f, 0.92f), scaleTo(0.2f, 1)));
    // The wait of 0.4 seconds lets the close button finish its bounce before the board wobbles and
    // disappears.
    board_->run(
        sequence(wait(0.4f), scaleTo(0.1f, 0.95f * full, full), scaleTo(0.1f, full, 0.95f * full), hide(), call([this] {
                     director().resume();
                     closed();
                 })));
}

void RingAlertExtra::closed() {
    state().RingIndex = RingAlertClosed;
    remove();
}

bool RingAlertExtra::onTouchesBegan(Point at) {
    // Ignores further taps in the quarter of a second between closeSoon() and closed().
    const bool answered = isExitAlert_ && state().AlertIndexEx == NoAlert;
    // Only the social board waits for its animation; the exit board already answers while it pops
    // up.
    const bool moving = !isExitAlert_ && board_->busy();
    if (answered || moving) return true;
    for (const Button& button : buttons_) {
        if (!button.sprite->hit(at)) continue;
        button.tapped();
        break;
    }
    // Touches beside the buttons are claimed too, so they don't go on to what lies below.
    return true;
}

void openRingAlertExtra(Layer* opener, RingAlertExtraKind kind, int tag) {
    if (opener->child(tag)) return;  // another board is still open or closing
    audio().play("button.mp3");
    opener->TouchStatus(false);
    // Must be set before the board is constructed, since the constructor chooses its content by
    // it.
    state().AlertIndexEx = kind;
    opener->add(std::make_unique<RingAlertExtra>(), kind == SocialAlert ? AlertZOrder : 101, tag);
}

void followRingAlertExtra(Layer* opener) {
    if (state().RingIndex != RingAlertClosed) return;
    // Taking the message away makes later calls return early, so they can't undo a newer lock.
    state().RingIndex = 0;
    opener->TouchStatus(true);
}

}  // namespace game
