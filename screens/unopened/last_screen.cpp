/*
 * Builds the photo screen from the picture file on the device and shares a new picture of the
 * result. The constructor lays out background, photo, title and menu, and starts the timed checks.
 * Taps pass through animateTap, so an item's action follows its animation. addPhoto and share use
 * the same file.
 */
#include "screens/unopened/last_screen.h"

#include "core/admob_helper.h"
#include "core/publisher.h"
#include "core/screens.h"
#include "engine/audio.h"
#include "engine/files.h"
#include "engine/view.h"
#include "popups/ring_alert_extra.h"
#include "screens/screen.h"
#include "screens/unopened/menu_items.h"

namespace game {
namespace {

void goToTitle() { openScreen(screens().title, slowFade); }

std::string photoFile() { return writablePath() + "RenderedImage.jpg"; }

}  // namespace

std::unique_ptr<Scene> LastScreen::createScene() { return Scene::with(std::make_unique<LastScreen>()); }

LastScreen::LastScreen() : menu_(add(std::make_unique<Menu>(), 15)) {
    state().indexScene = 1;
    if (state().isAdActive) AdmobHelper::hideAd();
    addBackground(this, "photo_bg.png");
    addPhoto();
    addTitle();
    addItem("BT_Level_MoreApps.png", {322, 55}, showDeveloperPage);
    addItem("BT_Home.png", {452, 55}, goToTitle);
    addItem("BT_Share.png", {572, 55}, [this] { share(); });
    addItem("BT_Rate.png", {692, 52}, [] { AdmobHelper::showMoreApps(publisher().storePage); });
    once("loadChartBoost", 0.5, AdmobHelper::loadChartBoost);
    // Checks twice a second, where SettingPanel makes the same check in every frame.
    every("checkSchedule", 0.5, [this] { followRingAlertExtra(this); });
}

void LastScreen::addPhoto() {
    const auto addGrowing = [this](const std::string& file) {
        Sprite* part = addBackground(this, file);
        part->scale = 0;
        // Each part grows from nothing to the screen's scale and makes one full turn in the same
        // half second.
        part->run(together(scaleTo(0.5f, screenScale()), rotateBy(0.5f, 360)));
        return part;
    };
    // The file name is the same for each photo, so a picture remembered under it could be an older
    // one.
    forgetPicture(photoFile());
    addGrowing("photo_bg.png");
    // The frame's sprite lends its size to the photo, which replaces its picture. The next line
    // lays a real frame over it. Without a file, the frame appears with no photo in it.
    if (fileExists(photoFile())) showInstead(addGrowing("whiteFrame.png"), photoFile());
    addGrowing("whiteFrame.png");
}

void LastScreen::addTitle() {
    const int level = state().LevelNumber;
    // The title's place depends on the level: level 3 puts it at {180, 590}, while level 2 falls
    // through to {230, 580}.
    const Point at = level == 1   ? Point{200, 590}
                     : level == 3 ? Point{180, 590}
                     : level == 5 ? Point{160, 590}
                                  : Point{230, 580};
    Sprite* title = addSprite("title_photo.png", onScreen(at), 21);
    title->scale = state().minscale / 2;
    title->rotation = -30;
    title->opacity = 0;
    title->run(fadeTo(1, 255));
}

void LastScreen::addItem(const std::string& file, Point at, std::function<void()> act) {
    // The button doesn't exist yet when its action is made, so the action finds it later by its
    // place among the menu's children. The count before adding is that place: with two children
    // present, the new one is number 2. This holds as long as the children are neither removed nor
    // reordered.
    const int number = static_cast<int>(menu_->children().size());
    const auto tapped = [this, number, act = std::move(act)] { animateTap(menu_->child(number), act); };
    menu_->addButton(file, onScreen(at), tapped, number)->scale = state().minscale;
}

void LastScreen::TouchStatus(bool on) {
    Layer::TouchStatus(on);
    menu_->enabled = on;
}

// Hides the menu while the picture is taken.
void LastScreen::share() {
    menu_->visible = false;
    const bool taken = savePhoto(photoFile());
    // Comes before the result is looked at, so the menu also returns if the photo couldn't be
    // saved.
    menu_->visible = true;
    if (taken) once("shareImage", 0.01, AdmobHelper::ShareImageJNI);
}

bool LastScreen::onKeyReleased() {
    audio().play("button.mp3");
    goToTitle();
    return true;
}

}  // namespace game
