// The panel at the top of the kitchen. It shows the customers or seconds left, the progress towards the target and the
// stage's conditions. Shortly before the end a board slides out from under it as a warning.
#pragma once

#include "core/engine_names.h"
#include "engine/pictures.h"
#include "popups/board_parts.h"

namespace game {

class Kitchen;

class KitchenHeader {
public:
    explicit KitchenHeader(Kitchen& kitchen) : kitchen_(kitchen) {}
    void SetHeader();

    void showLimit(int left);  // customers, or seconds on a timed stage
    void showProgress(int reached);
    void warn();
    void calm();
    Sprite* panel() const { return HeaderPanel_; }

private:
    void addIcons();
    void addLabels();

    Kitchen& kitchen_;
    Sprite* HeaderBoard_ = nullptr;
    Sprite* HeaderPanel_ = nullptr;
    ProgressBar* HeaderProgressBar_ = nullptr;
    Label* LimitLabel_ = nullptr;
    ProgressText progress_{};
    float boardX_ = 0;
};

}  // namespace game
