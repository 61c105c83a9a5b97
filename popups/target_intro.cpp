#include "popups/target_intro.h"

#include <array>

#include "engine/text_format.h"
#include "popups/board_parts.h"
#include "popups/stage_icons.h"

namespace game {
namespace {

constexpr float stripY = 110;

struct Slide {
    float restX;
    float delay;
    float stay;
};

struct Script {  // by the number of listed conditions
    std::array<Slide, 2> conditions;
    Slide number;
    Slide target;
    float seconds;
};

constexpr std::array<Script, 3> scripts = {{
    {{}, {575, 0.3f, 2.0f}, {462, 0.6f, 2.2f}, 3.2f},
    {{{{655, 0.3f, 2.0f}}}, {475, 0.6f, 2.1f}, {365, 0.9f, 2.2f}, 4.3f},
    {{{{565, 0.6f, 2.0f}, {699, 0.3f, 2.0f}}}, {385, 0.9f, 2.2f}, {275, 1.2f, 2.3f}, 5.2f},
}};

// In from the left, a nod, a stay to be read, and out to the right.
void slide(Node* node, const Slide& slide) {
    node->position = {-slide.restX, stripY};
    node->run(sequence(wait(slide.delay), together(moveTo(0.3f, {slide.restX, stripY}), playSound("whoop.mp3")),
                       rotateTo(0.1f, -10), rotateTo(0.1f, 10), rotateTo(0.1f, 0), wait(slide.stay),
                       together(moveTo(0.2f, {1200, stripY}), playSound("whoop.mp3"))));
}

}  // namespace

void TargetIntro::build() {
    const std::vector<LevelCondition>& conditions = currentStageRule().conditions;
    const Script& script = scripts.at(conditions.size());

    for (std::size_t i = 0; i < conditions.size(); ++i)
        slide(board_.addSprite(conditionIcon(conditions[i]).intro, {}), script.conditions.at(i));

    Label* number = board_.addLabel(format("%d", currentLevelTarget()), brownText(40), {});
    number->anchor = {0, 0.5f};
    slide(number, script.number);
    if (const StageIcon icon = targetIcon(); !icon.intro.empty())
        slide(board_.addSprite(icon.intro, {}), script.target);

    alert_.run(sequence(wait(script.seconds), call([this] {
                            state().isLevelStart = true;
                            alert_.remove();
                        })));
}

}  // namespace game
