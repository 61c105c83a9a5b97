/*
 * Lets the player page between three worlds, open one, or download its pictures first. The buttons
 * are built from the keys and the installed flags; a tap goes through touchbtn1(), which picks
 * between the lock message, the map and a download. checkSchedule() runs in each frame: it follows
 * a shown download until it succeeds or fails, and celebrates a newly unlocked world once. The
 * download itself lives outside the screen, so a new screen object can pick up a running one.
 */
#include "screens/world_selection.h"

#include <cmath>

#include "core/admob_helper.h"
#include "core/economy.h"
#include "core/music.h"
#include "core/progress.h"
#include "core/screens.h"
#include "engine/audio.h"
#include "engine/saved_values.h"
#include "engine/text_format.h"
#include "popups/all_alert.h"
#include "popups/board_parts.h"
#include "screens/screen.h"
#include "screens/world_download.h"

namespace game {
namespace {

constexpr int keysOfWorld = 5 * restaurantKeyCount;

int worldKeys(int world) { return keysUpTo(world, 5); }

// A scroll view that always stops with one world in the middle.
class WorldPages final : public ScrollView {
public:
    using ScrollView::ScrollView;
    // Remembers where the touch began, so that onTouchesEnded() can tell the direction of the
    // swipe.
    bool onTouchesBegan(Point at) override {
        start_ = percent();
        return ScrollView::onTouchesBegan(at);
    }
    void onTouchesEnded(Point at) override {
        // The content is three views wide, so scrolling covers two of them and the worlds lie at
        // 0, 50 and 100 percent.
        constexpr float page = 50;
        constexpr float swipe = 17;  // a short swipe is enough: this is added to its length
        ScrollView::onTouchesEnded(at);
        const float moved = percent() - start_;
        // Without movement nothing is added, as copysign would treat 0 as a swipe onwards. From
        // 50, a move to 60 gives (60 + 17) / 50 = 1.54, rounded to 2, so the view goes on to 100;
        // a move to 57 gives 1.48 and returns to 50.
        const float onwards = moved == 0 ? 0 : std::copysign(swipe, moved);
        scrollToPercent(std::round((percent() + onwards) / page) * page, 0.3f);
    }

private:
    float start_ = 0;
};

}  // namespace

std::unique_ptr<Scene> World_Selection::createScene() { return Scene::with(std::make_unique<World_Selection>()); }

World_Selection::World_Selection() {
    clearScreenFlags();
    startMusic("world_map.mp3");
    addBackground(this, "world_selection_bg.png");
    addSprites();
    // Picks up a download started on an earlier visit. It needs the buttons and badges, so it
    // comes after addSprites().
    if (worldBeingFetched() != 0) ShowDownloadScreen(worldBeingFetched());
    everyFrame("checkSchedule", [this] { checkSchedule(); });
}

void World_Selection::addSprites() {
    const Point view = onScreen(1024, 768);
    WorldScroll = add(std::make_unique<WorldPages>(Size{view.x, view.y}, Size{3 * view.x, view.y},
                                                   ScrollView::Direction::horizontal));
    for (int world = 1; world <= 3; ++world) addWorld(world);
    WorldScroll->scrollToPercent(50.0f * static_cast<float>(state().WorldNo - 1), 0);  // shows the current world
}

void World_Selection::addWorld(int world) {
    World& w = worlds_.at(world);
    w.button = WorldScroll->addButton(
        format("world_%d.png", world), onScreen(1024 * (world - 1) + 512, 415), [this, world] { touchbtn1(world); },
        world);
    w.button->scale = state().minscale;
    const bool open = world == 1 || worldKeys(world - 1) >= keysOfWorld;
    addKeyBar(world, {open ? 145.0f : 300.0f, -50});
    if (open) addPurse(world, {455, -50});
    // World 1 keeps null for its lock and badge. The download code uses both without a check,
    // which works because worldIsHere(1) is true and world 1 is therefore not fetched from here.
    if (world == 1) return;
    w.lock = w.button->addSprite(format("world_%d_1.png", world), w.button->centre());
    w.lock->visible = !open;
    w.downloadBadge = w.button->addSprite("world_selection_download.png", w.button->centre());
    w.downloadBadge->visible = !w.lock->visible && !worldIsHere(world);
}

void World_Selection::addKeyBar(int world, Point at) {
    const int keys = worldKeys(world);
    Sprite* bar = worlds_.at(world).button->addSprite("world_progressbar.png", at);
    // Multiplies first, because this is integer division: 50 of 125 keys give 5000 / 125 = 40,
    // while 50 / 125 would be 0.
    bar->addProgressBar("world_progressbar_1.png", Fill::fromLeft, bar->centre())
        ->setPercentage(keys * 100 / keysOfWorld);
    bar->addSprite("world_key.png", {44, bar->centre().y})->scale = 0.7f;
    bar->addLabel(format("%d/%d", keys, keysOfWorld), brownText(28), {150, 50});
}

void World_Selection::addPurse(int world, Point at) {
    Sprite* purse = worlds_.at(world).button->addSprite("world_progressbar.png", at);
    purse->addSprite(format("coin_%d.png", world), {44, purse->centre().y});
    purse->addLabel(format("%d", coinsOfWorld(world)), brownText(28), {165, 50});
}

void World_Selection::checkSchedule() {
    if (shownDownload_ != 0) followDownload();
    // A saved 1 gives opened = 2 and the flag IsShowWorldDoneAlert1; a saved 0 leaves nothing to
    // celebrate. The flag is set before the celebration, or the next frame would start it again.
    const int opened = saved().getIntWithin("WorldDoneNo", 0, 2) + 1;
    if (opened == 1) return;
    const std::string shown = format("IsShowWorldDoneAlert%d", opened - 1);
    if (saved().getBool(shown)) return;
    saved().setBool(shown, true);
    celebrate(opened);
}

void World_Selection::celebrate(int world) {
    // Touches are off for the second that the scrolling takes, so that a finger can't pull the
    // view away or open a world meanwhile.
    takeTouches(false);
    WorldScroll->scrollToPercent(world == 2 ? 49.31481f : 100, 1);
    run(sequence(wait(1), call([this, world] {
                     takeTouches(true);
                     audio().play("particle.mp3");
                     Sprite* button = worlds_.at(world).button;
                     button->addParticles("Level1_Particle.plist", button->centre())->globalZ = 1;
                 })));
}

void World_Selection::takeTouches(bool on) {
    WorldScroll->TouchStatus(on);
    WorldScroll->buttonsOn = on;
}

void World_Selection::touchbtn1(int world) {
    if (alertOpen(this)) return;
    const World& w = worlds_.at(world);
    if (w.lock && w.lock->visible) {
        openAlert(this, WorldLockAlert);
        return;
    }
    state().WorldNo = world;
    if (worldIsHere(world)) return openWorld(world);
    if (worldBeingFetched() != 0) return;  // only one download at a time
    if (AdmobHelper::isInternetConnected()) {
        fetchWorld(world);
        ShowDownloadScreen(world);
    } else {
        openAlert(this, InternetCheckAlert);
    }
}

void World_Selection::openWorld(int world) {
    Sprite* button = worlds_.at(world).button;
    audio().play("particle.mp3");
    button->addParticles("success.plist", button->centre())->globalZ = 1;
    openScreen(screens().map.at(world), slowFade);
}

// Shows the progress on the world's own button, so that the other worlds can be played meanwhile.
void World_Selection::ShowDownloadScreen(int world) {
    // From now on checkSchedule() calls followDownload(). The title, the text and the bar hang on
    // downloadScreen_, so removing that node removes them together.
    shownDownload_ = world;
    worlds_.at(world).downloadBadge->visible = false;
    Sprite* button = worlds_.at(world).button;
    downloadScreen_ = button->add(std::make_unique<Node>());
    downloadScreen_->position = button->centre();
    Sprite* title = downloadScreen_->addSprite("world_title.png", {0, 60});
    title->run(forever(sequence(rotateTo(4, -10), rotateTo(4, 10))));
    downloadScreen_->addSprite("world_progressbar_text.png", {0, -188});
    Sprite* bar = downloadScreen_->addSprite("world_progressbar_back.png", {0, -240});
    downloadBar_ = bar->addProgressBar("world_progressbar_front.png", Fill::fromLeft, bar->centre());
}

// worldBeingFetched() stops naming this world after success as well as after failure;
// worldIsHere() tells which it was. A failure is reported only when no pop-up is open; until then
// shownDownload_ stays set and the next frame tries again.
void World_Selection::followDownload() {
    constexpr float downloaded = 0.8f;  // share of the bar; the rest is for unpacking
    if (worldBeingFetched() == shownDownload_) {
        // Half of the download fills 40 percent of the bar; during unpacking the bar rests at no
        // more than 80.
        downloadBar_->setPercentage(downloaded * fetchedPercent());
    } else if (worldIsHere(shownDownload_)) {
        shownDownload_ = 0;
        downloadBar_->run(progressTo(1.2f, 100));
        // The pointer is copied, because within these 1.5 seconds the player may start another
        // download, which replaces downloadScreen_. The wait outlasts the 1.2 seconds in which the
        // bar fills up.
        downloadScreen_->run(sequence(wait(1.5f), call([screen = downloadScreen_] { screen->remove(); })));
    } else if (!alertOpen(this)) {
        const World& world = worlds_.at(shownDownload_);
        world.downloadBadge->visible = !world.lock->visible;
        shownDownload_ = 0;
        downloadScreen_->remove();
        openAlert(this, InternetCheckAlert);
    }
}

bool World_Selection::onKeyReleased() {
    if (alertOpen(this)) return true;
    openScreen(screens().title, slowFade);
    return true;
}

}  // namespace game
