/*
 * Runs the game for a test by feeding touches and time to the director. The constructor replaces
 * the global services and state, and the destructor takes down the scene and the test's services.
 * Showing a scene, tapping, dragging and going back each end with a frame, so their effects can be
 * checked at once. Searches walk the node tree of the current scene. Because all this state is
 * global, only one Play may live at a time.
 */
#include "tests/harness/play.h"

#include <algorithm>
#include <cmath>

#include "core/economy.h"
#include "core/fresh_start.h"
#include "core/publisher.h"
#include "core/reward_video.h"
#include "core/screens.h"
#include "engine/pictures.h"
#include "engine/stand_ins/stand_ins.h"

namespace game {
namespace {

// Searches a parent before its children. A node that is invisible or scaled to zero hides its
// whole subtree from the search.
Node* findIn(Node& node, const std::string& wanted) {
    if (!node.visible || node.scale == 0) return nullptr;
    const auto* sprite = dynamic_cast<const Sprite*>(&node);
    const auto* label = dynamic_cast<const Label*>(&node);
    if ((sprite && sprite->picture() == wanted) || (label && label->text == wanted)) return &node;
    for (const auto& child : node.children())
        if (Node* found = findIn(*child, wanted)) return found;
    return nullptr;
}

// Unlike findIn(), this also enters invisible nodes, so hidden pictures are listed too.
void collectFiles(const Node& node, std::set<std::string>& files) {
    if (const auto* sprite = dynamic_cast<const Sprite*>(&node)) files.insert(sprite->picture());
    if (const auto* bar = dynamic_cast<const ProgressBar*>(&node)) files.insert(bar->picture());
    if (const auto* particles = dynamic_cast<const Particles*>(&node)) files.insert(particles->file());
    if (const auto* skeleton = dynamic_cast<const Skeleton*>(&node)) files.insert(skeleton->file());
    for (const auto& child : node.children()) collectFiles(*child, files);
}

void collectNotDrawnAttachments(const Node& node, std::set<std::string>& names) {
    if (const auto* skeleton = dynamic_cast<const Skeleton*>(&node)) {
        const Figure& figure = figureStandIn(skeleton->file());
        for (const auto& [slot, attachment] : skeleton->slots()) {
            if (!figure.attachment(slot) && !figure.attachment(attachment))
                names.insert(skeleton->file() + ": " + slot);
        }
    }
    for (const auto& child : node.children()) collectNotDrawnAttachments(*child, names);
}

}  // namespace

void RecordedActivity::call(const std::string&, const std::string& method, const std::string&,
                            const std::vector<std::string>& texts) {
    std::string line = method;
    for (const std::string& text : texts) line += " " + text;
    calls.push_back(line);
}

bool RecordedActivity::ask(const std::string&, const std::string& method, const std::string&) {
    calls.push_back(method);
    return connected;
}

// Compares beginnings, so counting "show" would also count a call recorded as "showBoard 1".
int RecordedActivity::count(const std::string& method) const {
    return static_cast<int>(std::ranges::count_if(calls, [&](const auto& call) { return call.starts_with(method); }));
}

Play::Play() {
    auto recorded = std::make_unique<RecordedActivity>();
    // The plain pointer is taken before ownership moves to setActivity(), and is valid until the
    // destructor replaces the activity.
    activity = recorded.get();
    setActivity(std::move(recorded));
    // Both functions capture this object, so the destructor must replace them. They read the
    // members at each call, so a test can change them midway: chance 7 with a range of 5 gives 2.
    platform().now = [this] { return clock; };
    platform().random = [this](int n) { return chance % n; };
    audio() = Audio();
    state() = GameState();
    screens() = Screens();
    publisher() = Publisher();
    saved().open(":memory:");
    director().begin();
    director().setVisibleSize({1024, 768});
    writeFirstRunValues();
    fillSharedTables();
    setLayoutScales(director().visibleSize());
    state().WorldNo = 1;
    loadEconomy();
}

Play::~Play() {
    // The scene is dismissed and a frame run while the test's activity and clock are still in
    // place.
    director().run(nullptr);
    director().frame();
    setActivity(nullptr);
    platform() = Platform();
}

void Play::show(std::unique_ptr<Scene> scene) {
    director().run(std::move(scene));
    frame();
}

void Play::frame() { director().frame(step); }

// Rounds to whole frames: with a step of 20000 microseconds, 0.1 seconds are five frames, and less
// than half a frame runs none.
void Play::pass(double time) {
    for (long frames = std::lround(time * 1e6 / static_cast<double>(step)); frames > 0; --frames) frame();
}

void Play::tap(Point at) {
    director().touchBegan(at);
    director().touchEnded(at);
    frame();
}

// The hit box is in the parent's coordinates, so the parent converts its centre to the screen.
void Play::tap(const Node* node) {
    const Rect box = node->box();
    const Point middle{box.x + box.width / 2, box.y + box.height / 2};
    tap(node->parent() ? node->parent()->toWorld(middle) : middle);
}

void Play::drag(Point from, Point to) {
    director().touchBegan(from);
    // Sixty moves with a frame each, the last exactly at the target; the release adds one more
    // frame.
    for (int i = 1; i <= 60; ++i) {
        director().touchMoved(from + (to - from) * (static_cast<float>(i) / 60));
        frame();
    }
    director().touchEnded(to);
    frame();
}

void Play::back() {
    director().backKey();
    frame();
}

// Only marks the reward as due and runs no frame, so the caller has to let time pass.
void Play::watchVideo() { setVideoRewardDue(true); }

Node* Play::find(const std::string& pictureOrText) const {
    return director().scene() ? findIn(*director().scene(), pictureOrText) : nullptr;
}

std::set<std::string> Play::files() const {
    std::set<std::string> names;
    if (director().scene()) collectFiles(*director().scene(), names);
    return names;
}

std::set<std::string> Play::notDrawn() const {
    std::set<std::string> names = files();
    std::erase_if(names, hasStandIn);
    // Attachments are added after the erasing, as their entries are not plain file names.
    if (director().scene()) collectNotDrawnAttachments(*director().scene(), names);
    return names;
}

bool Play::heard(const std::string& sound) const {
    return std::ranges::any_of(audio().effects(), [&](const auto& effect) { return effect.file == sound; });
}

}  // namespace game
