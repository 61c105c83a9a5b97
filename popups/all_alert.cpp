/*
 * Carries a pop-up from its record to its removal. create() looks up the record; the constructor
 * adds the pictures with touch switched off, starts the opening and lets the Board add its
 * content, whose poll() then runs every frame. A tap goes to the first enabled button under it or,
 * if there is none and answerOnly() names no part, to the Board. close() shrinks the board and
 * then hands over to the Board's closed().
 */
#include "popups/all_alert.h"

#include "core/reward_video.h"
#include "engine/audio.h"
#include "engine/director.h"
#include "popups/board.h"
#include "popups/board_parts.h"

namespace game {

std::unique_ptr<AllAlert> AllAlert::create() {
    const BoardRecord* record = boardRecord(state().AlertNo);
    return record ? std::unique_ptr<AllAlert>(new AllAlert(*record)) : nullptr;
}

AllAlert::AllAlert(const BoardRecord& record) : Layer(true), kind_(record.kind) {
    TouchStatus(false);
    forgetVideoRequest();
    addSprites(record);
    open(record);
    // The board's sprite has to exist by now, because the constructor of Board dereferences
    // alert.board().
    content_ = record.make(*this);
    content_->build();
    everyFrame("checkSchedule", [this] { content_->poll(); });
}

// Defined here because Board is an incomplete type in the header, where the unique_ptr couldn't
// delete it.
AllAlert::~AllAlert() = default;

void AllAlert::addSprites(const BoardRecord& record) {
    addDimmer(this, 200);
    board_ = addSprite(record.picture, onScreen(512, 384));
    // Hidden at first; open() sets the final scale or runs the animation that grows to it.
    board_->scale = 0;
    if (!record.cover.empty()) board_->addSprite(record.cover, board_->centre(), 2);
    if (record.rainbow > 0) {
        const Point sky = {board_->size().width / 2 - 9, record.rainbow};
        board_->addSprite("rainbow.png", sky, -2);
        board_->addSprite("rays.png", sky, -1)->run(forever(rotateBy(5, 360)));
    }
    if (!record.glow.file.empty()) {
        Sprite* glow = board_->addSprite(record.glow.file, record.glow.at, -3);
        if (record.glowFadesIn) fadeInLate(glow);
    }
    if (!record.burst.file.empty()) burstLate(board_->addParticles(record.burst.file, record.burst.at, -4));
    if (record.closeButton) {
        closeButton_ = addButton("alert_close.png", *record.closeButton, [this] { close(); });
    }
}

void AllAlert::open(const BoardRecord& record) {
    const Action touchOn = call([this] { TouchStatus(true); });
    switch (record.opening) {
        case BoardRecord::Opening::atOnce:
            board_->scale = state().minscale;
            TouchStatus(true);
            break;
        case BoardRecord::Opening::stretch: board_->run(sequence(scaleTo(0.3f, screenScale()), touchOn)); break;
        case BoardRecord::Opening::bounce: board_->run(sequence(bounceOpen(), touchOn)); break;
    }
}

Sprite* AllAlert::addButton(const std::string& file, Point at, Act act) {
    return addButton(board_, file, at, std::move(act));
}

Sprite* AllAlert::addButton(Node* on, const std::string& file, Point at, Act act, int zOrder) {
    Sprite* sprite = on->addSprite(file, at, zOrder);
    buttons_.push_back({sprite, std::move(act)});
    return sprite;
}

bool AllAlert::onTouchesBegan(Point at) {
    if (answering_ || closing_) return true;
    for (const Button& button : buttons_) {
        const Sprite& sprite = *button.sprite;
        // The part named by answerOnly() may be the button itself or its parent, so a whole group
        // can stay enabled.
        const bool off = !sprite.visible || sprite.busy() || sprite.tag == disabledTag ||
                         (onlyPart_ && onlyPart_ != &sprite && onlyPart_ != sprite.parent());
        if (!off && sprite.hit(at)) {
            press(button);
            return true;
        }
    }
    if (!onlyPart_) content_->tap(at);
    return true;
}

void AllAlert::press(const Button& button) {
    answering_ = true;
    director().resume();  // some boards pause the game, but the button's animation needs the clock
    audio().play("button.mp3");
    // The action is copied, because buttons_ may grow and move its entries before the animation
    // ends. The flag is cleared first, because act() may remove this pop-up.
    button.sprite->run(sequence(squash(button.sprite->scale), call([this, act = button.act] {
                                    answering_ = false;
                                    act();
                                })));
}

void AllAlert::close() {
    // A second call during the animation does nothing, so closed() runs only once.
    if (std::exchange(closing_, true)) return;
    board_->run(sequence(bounceShut(), call([this] { closed(); })));
}

void AllAlert::closed() {
    // Polling stops first, so that poll() no longer runs on content that has closed.
    unscheduleAll();
    content_->closed();
    state().AlertNo = NoAlert;
}

void AllAlert::leaveFor(const Screens::Maker& screen) {
    if (!openScreen(screen)) remove();
}

AllAlert* openAlert(Node* on, AlertKind kind) {
    // create() takes the kind from the state, so it has to be stored before the call and taken
    // back if the kind is unknown.
    state().AlertNo = kind;
    std::unique_ptr<AllAlert> alert = AllAlert::create();
    if (!alert) {
        state().AlertNo = NoAlert;
        return nullptr;
    }
    return on->add(std::move(alert), AlertZOrder, AlertTag);
}

bool alertOpen(const Node* on) { return on->child(AlertTag) != nullptr; }

AlertKind openAlertKind(const Node* on) {
    const auto* open = dynamic_cast<const AllAlert*>(on->child(AlertTag));
    return open ? open->kind() : NoAlert;
}

}  // namespace game
