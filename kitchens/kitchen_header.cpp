/*
 * Draws the header panel and keeps its numbers, its bar and its warning board up to date.
 * SetHeader creates the parts and must run before the other methods, which use its pointers
 * unchecked. It picks the layout by the number of condition icons, and takes the first texts from
 * stage.TargetValue and stage.LimitValue. warn and calm only move the board between its two
 * heights.
 */
#include "kitchens/kitchen_header.h"

#include <array>

#include "engine/text_format.h"
#include "kitchens/kitchen.h"

namespace game {
namespace {

constexpr float panelY = 738;
// At scale 1 the board is at 738 + 12 = 750 when hidden and at 738 - 37 = 701 when shown.
constexpr float boardHidden = 12;  // relative to the panel's middle; the panel hides it there
constexpr float boardShown = -37;

struct Panel {
    float x;
    float boardX;
    float shift;  // on a wide screen, the board moves by this times (scaleX - minscale)
};
// Three entries allow at most two conditions besides the clock.
constexpr std::array<Panel, 3> panels{
    {{552, 385, 574}, {522, 345, 534}, {548, 335, 520}}};  // by the number of conditions other than the clock

// The panel isn't stretched on wide screens, so the board's position is relative to the panel.
float boardY(float abovePanel) { return panelY * state().scaleY + abovePanel * state().minscale; }

const char* icon(LevelCondition condition) {
    switch (condition) {
        case LevelCondition::Dustbin: return "header_condition_1.png";
        case LevelCondition::Burn: return "header_condition_2.png";
        default: return "header_condition_3.png";
    }
}

}  // namespace

void KitchenHeader::SetHeader() {
    const bool timed = kitchen_.rule.timed();
    const int icons = static_cast<int>(kitchen_.rule.conditions.size()) - (timed ? 1 : 0);
    const Panel& panel = panels[icons];
    const float wider = state().scaleX - state().minscale;
    // For the first panel, minscale 1 and scaleX 1.25 give 385 + 0.25 * 574 = 528.5.
    boardX_ = state().minscale * panel.boardX + wider * panel.shift;

    // The z-order of 39 keeps the board beneath the panel at 40.
    HeaderBoard_ =
        kitchen_.addSprite(timed ? "header_board1.png" : "header_board2.png", {boardX_, boardY(boardHidden)}, 39);
    HeaderBoard_->scale = state().minscale;
    HeaderPanel_ = kitchen_.addSprite(format("header_%d.png", icons + 1), onScreen(panel.x, panelY), 40);
    HeaderPanel_->scale = state().minscale;
    HeaderProgressBar_ = HeaderPanel_->addProgressBar("header_progress_bar.png", Fill::fromLeft, {344, 34});
    addIcons();
    addLabels();
}

void KitchenHeader::addIcons() {
    const StageRule& rule = kitchen_.rule;
    // A single icon stands at 526, two stand at 528 and 615.
    float x = rule.conditions.size() - (rule.timed() ? 1 : 0) == 1 ? 526 : 528;
    for (const LevelCondition condition : rule.conditions) {
        if (condition == LevelCondition::Timer) continue;
        HeaderPanel_->addSprite(icon(condition), {x, 36});
        x = 615;
    }
    HeaderPanel_->addSprite(rule.timed() ? "header_clock.png" : "header_customer.png", {50, 37});
    const bool coins = rule.target == TargetKind::Coins;
    HeaderPanel_->addSprite(coins ? format("header_target_1_%d.png", state().WorldNo)
                                  : format("header_target_%d.png", static_cast<int>(rule.target)),
                            {190, 36});
}

void KitchenHeader::addLabels() {
    const TextStyle white{.size = 30};
    const TextStyle brown{.size = 30, .colour = {145, 77, 44}};
    LimitLabel_ = HeaderPanel_->addLabel("", brown, {110, 40});
    progress_ = addProgressText(HeaderPanel_, 0, kitchen_.stage.TargetValue, white, {336, 37}, 0);
    showLimit(kitchen_.stage.LimitValue);
}

void KitchenHeader::showLimit(int left) { LimitLabel_->text = std::to_string(left); }

void KitchenHeader::showProgress(int reached) {
    const int target = kitchen_.stage.TargetValue;
    progress_.show(reached, target);
    // Whole percents, rounded down: 1 of 3 gives 33. A target of 0 would divide by zero.
    HeaderProgressBar_->setPercentage(target == 0 ? 0 : static_cast<float>(reached * 100 / target));
}

void KitchenHeader::warn() { HeaderBoard_->run(moveTo(1, {boardX_, boardY(boardShown)})); }

void KitchenHeader::calm() {
    // A slide from warn may still be running and would pull the board the other way.
    HeaderBoard_->stopActions();
    HeaderBoard_->run(moveTo(0.1f, {boardX_, boardY(boardHidden)}));
}

}  // namespace game
