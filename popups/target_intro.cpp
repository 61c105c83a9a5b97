#include "popups/target_intro.h"

#include <array>
#include <ranges>
#include <vector>

#include "engine/text_format.h"
#include "popups/board_parts.h"
#include "popups/stage_icons.h"

namespace game {
namespace {

constexpr float interval = 0.3f;  // before the first icon, and between two
constexpr float arrival = 0.6f;
constexpr float departure = 0.2f;

struct Script {  // by the number of listed conditions
    float seconds;
    std::array<float, 3> iconX;  // in order of arrival, from right to left
};
constexpr std::array<Script, 3> scripts = {{{3.2f, {450}}, {4.3f, {565, 270}}, {5.2f, {705, 345, 90}}}};

// The icon comes in from the left, wobbles, stays until it has been read, and leaves to the right.
void slide(Node* icon, float x, float delay, float stay) {
    const float y = icon->position.y;
    icon->position.x = -400;
    icon->run(sequence(wait(delay), together(moveTo(0.3f, {x, y}), playSound("whoop.mp3")), rotateTo(0.1f, -10),
                       rotateTo(0.1f, 10), rotateTo(0.1f, 0), wait(stay),
                       together(moveTo(departure, {1200, y}), playSound("whoop.mp3"))));
}

}  // namespace

Sprite* TargetIntro::addIcon(const std::string& file, const std::string& words, const TextStyle& style) {
    Sprite* icon = board_.addSprite(file, board_.centre());
    icon->scale = {state().minscale / state().scaleX, state().minscale / state().scaleY};  // the strip is stretched
    icon->addLabel(words, style, {icon->size().width + 12, icon->centre().y})->anchor = {0, 0.5f};
    return icon;
}

void TargetIntro::build() {
    const std::vector<LevelCondition>& conditions = currentStageRule().conditions;
    std::vector<Sprite*> icons;
    for (const LevelCondition condition : conditions | std::views::reverse) {
        const StageIcon icon = conditionIcon(condition);
        TextStyle style = brownText(32);
        style.width = 230;
        icons.push_back(addIcon(icon.intro, icon.rule, style));
    }
    icons.push_back(addIcon(targetIcon().intro, format("%d", currentLevelTarget()), brownText(48)));

    const Script& script = scripts.at(conditions.size());
    const float lastDelay = interval * static_cast<float>(icons.size());
    const float stay = script.seconds - lastDelay - arrival - departure - 0.1f;
    for (std::size_t i = 0; i < icons.size(); ++i)
        slide(icons[i], script.iconX.at(i), interval * static_cast<float>(i + 1), stay);

    alert_.run(sequence(wait(script.seconds), call([this] {
                            state().isLevelStart = true;
                            alert_.remove();
                        })));
}

}  // namespace game
