/*
 * Builds the board that precedes a stage and handles the taps on it. build() first decides whether
 * only the shop may be used, because the booster locks, the buttons and the hint depend on that.
 * Taps on the icons open notes, while taps on boosters also change the choice, which is stored as
 * a saved value and then redrawn from chosenBooster(). Playing needs a life; without one the board
 * goes away and leaves a flag for the level screen.
 */
#include "popups/level_start_board.h"

#include "core/economy.h"
#include "engine/audio.h"
#include "engine/saved_values.h"
#include "engine/text_format.h"
#include "popups/board_parts.h"
#include "popups/cook_note.h"
#include "popups/stage_icons.h"

namespace game {
namespace {

// These three arrays are read by column, in the order of the `boosters` list. Reordering that list
// means reordering the notes, and a fourth booster would make at() throw.
constexpr std::array<float, 3> boosterX = {125, 250, 380};
constexpr std::array<float, 3> boosterNoteX = {102, 234, 366};
constexpr std::array boosterNotes = {"Food won't get overcooked anymore", "Double the coins you earned for one level",
                                     "Cook dish instantly"};

std::string boosterPicture(int kind) {
    return kind == DoubleCoin ? format("alert_start_booster_2_%d.png", state().WorldNo)
                              : format("alert_start_booster_%d.png", kind);
}

}  // namespace

void LevelStartBoard::build() {
    // Clears what an earlier stage may have left, so that its doubling does not carry over to this
    // one.
    state().isDoubleCoinBoosterActive = false;
    // True at the first stage of the level where Getno is 3, until shop() has stored this world's
    // flag.
    onlyShopIsOpen_ = state().Getno == 3 && state().SubLevelNumber == 1 &&
                      !saved().getBool(format("isUpgradeFirstTime%d", state().WorldNo));
    addLevelTitle(&board_, 570);
    addStars();
    for (const Booster& each : boosters) addBooster(each.kind);
    // Runs after the loop because it sets the visibility of the labels and ticks that addBooster()
    // has created.
    showChosen();
    SetAllTareget();
    const Sprite* shopButton = alert_.addButton("alert_start_button1.png", {142, 71}, [this] { shop(); });
    Sprite* playButton = alert_.addButton("alert_start_button3.png", {362, 71}, [this] { play(); });
    if (!onlyShopIsOpen_) return;
    alert_.answerOnly(shopButton);
    // The pictures of the play and close buttons change to match, since neither answers now.
    playButton->setPicture("alert_start_button3_1.png");
    alert_.closeButton()->setPicture("alert_close_1.png");
    addUpgradeHint();
}

void LevelStartBoard::addStars() {
    constexpr std::array<Point, 3> stars = {{{136, 449}, {248, 472}, {367, 449}}};
    constexpr std::array<Point, 3> keys = {{{132, 460}, {272, 460}, {401, 460}}};
    // Draws a star for each stage below the current one: none at SubLevelNumber 1, stars 1 and 2
    // at 3. The key is placed by the stage that holds it, which must be 1 to 3.
    for (int stage = 1; stage < state().SubLevelNumber && stage <= 3; ++stage)
        board_.addSprite(format("alert_start_star%d.png", stage), stars.at(stage - 1));
    board_.addSprite("alert_start_key.png", keys.at(keyStage(state().LevelNumber) - 1));
}

void LevelStartBoard::addBooster(BoosterKind kind) {
    // Taken before the new entry is added, so the first booster gets column 0. The reference below
    // stays valid because nothing else is appended during this call.
    const std::size_t column = boosterButtons_.size();
    const int stock = boosterStock(kind);
    BoosterButton& booster = boosterButtons_.emplace_back(kind);
    booster.picture = board_.addSprite(boosterPicture(kind), {boosterX.at(column), 200});
    const Point middle = booster.picture->centre();
    if (stock < 1 || onlyShopIsOpen_) booster.picture->addSprite("alert_start_booster_lock.png", middle);
    Sprite* box = booster.picture->addSprite("alert_start_booster_box.png", middle);
    booster.stock = box->addLabel(format("%d", stock), purpleText(20), {88, 86});
    booster.tick = box->addSprite("alert_start_booster_box_right.png", box->centre());
    booster.note = addNote(&board_, boosterNotes.at(column), 18, {boosterNoteX.at(column), 256}, 10);
}

void LevelStartBoard::SetAllTareget() {
    struct Layout {  // by the number of listed conditions
        float target;
        float number;
        std::array<float, 2> conditions;
    };
    // Indexed by the number of conditions, at most two. With one, the target's icon is at x 134,
    // its number at 238 and the condition at 363.
    constexpr std::array<Layout, 3> layouts = {{{195, 298, {}}, {134, 238, {363}}, {97, 202, {326, 409}}}};

    const std::vector<LevelCondition>& conditions = currentStageRule().conditions;
    const Layout& layout = layouts.at(conditions.size());
    board_.addLabel(format("%d", currentLevelTarget()), brownText(40), {layout.number, 333});
    const StageIcon target = targetIcon();
    explain(target.start, target.note, layout.target);
    for (std::size_t i = 0; i < conditions.size(); ++i) {
        const StageIcon icon = conditionIcon(conditions[i]);
        explain(icon.start, icon.note, layout.conditions.at(i));
    }
}

void LevelStartBoard::explain(const std::string& icon, const std::string& words, float x) {
    Sprite* sprite = board_.addSprite(icon, {x, 333}, 5);  // above the boosters, which would cover its note
    explained_.push_back({sprite, addNote(sprite, words, 15, {11, 104})});
}

// Arrow and note stay hidden for half a second and then appear together, above the rest of the
// pop-up. The position is given in screen coordinates through onScreen() for the arrow, whose
// scale follows the screen too.
void LevelStartBoard::addUpgradeHint() {
    Sprite* arrow = alert_.addSprite("upgrade_button_indication.png", onScreen(512, 384), 10);
    arrow->scale = state().minscale;
    arrow->visible = false;
    const CookNote note = addCookNote(&alert_, {536, 489}, 25);
    note.panel->z = 10;
    note.text->text = "Upgrading your kitchenware can help you cook faster and earn more money.";
    note.text->style.colour = {80, 37, 0};
    note.text->style.width = 330;
    note.text->position = {448, 155};
    for (Sprite* shown : {arrow, note.panel}) shown->run(sequence(wait(0.5f), show()));
}

void LevelStartBoard::tap(Point at) {
    // The first icon hit ends the search, and the explained icons come before the boosters.
    for (const Explained& explained : explained_)
        if (explained.icon->hit(at)) return popUp(explained.note);
    for (const BoosterButton& button : boosterButtons_)
        if (button.picture->hit(at)) return tapBooster(button.kind);
}

// The note appears even when the stock is empty, so the player can read about a booster before
// owning one. Tapping the chosen booster again takes the choice back by storing NoBooster.
void LevelStartBoard::tapBooster(BoosterKind kind) {
    showNote(kind);
    if (boosterStock(kind) < 1) return;
    const bool again = kind == chosenBooster();
    audio().play(again ? "button.mp3" : "booster.mp3");
    choose(again ? NoBooster : kind);
}

void LevelStartBoard::showNote(BoosterKind kind) {
    for (const BoosterButton& button : boosterButtons_) {
        // A scaling still under way is stopped, or it would compete with the new one after quick
        // taps.
        button.note->stopActions();
        button.note->run(button.kind == kind ? scaleTo(0.2f, 1) : scaleTo(0.1f, 0));
    }
}

void LevelStartBoard::choose(BoosterKind kind) {
    saved().setInt("WhichBooster", kind);
    showChosen();
}

void LevelStartBoard::showChosen() {
    // The tick takes the place of the stock number, and with NoBooster every number is visible.
    for (const BoosterButton& button : boosterButtons_) {
        const bool chosen = button.kind == chosenBooster();
        button.stock->visible = !chosen;
        button.tick->visible = chosen;
    }
}

void LevelStartBoard::play() {
    if (!mayPlay()) {
        alert_.remove();
        state().isBoosterRewardLifeZero = true;  // the level screen offers lives
        return;
    }
    if (!openKitchen()) alert_.close();
}

void LevelStartBoard::shop() {
    // Stored before leaving, so that the next board in this world opens with all its buttons.
    if (onlyShopIsOpen_) saved().setBool(format("isUpgradeFirstTime%d", state().WorldNo), true);
    if (!openShop()) alert_.close();
}

}  // namespace game
