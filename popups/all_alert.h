// Every pop-up of the game. The opener writes the kind into AlertNo, creates the layer and adds it to itself at
// AlertZOrder with AlertTag; openAlert does the three in one. The frame (dimmer, board, opening and closing, close button)
// is here; what is on the board and what it does is one small Board for each kind.
#pragma once

#include <memory>

#include "core/game_state.h"
#include "engine/layer.h"

namespace game {

class Board;

class AllAlert final : public Layer {
public:
    static std::unique_ptr<AllAlert> create();  // of the kind in AlertNo
    ~AllAlert() override;

    AlertKind kind() const { return kind_; }  // stays what it was built as, whatever AlertNo says later

    static void SetCommonTarget();  // the rules of the current stage, into the state

    bool onTouchesBegan(Point at) override;
    bool onKeyReleased() override { return true; }  // the back key does nothing while a pop-up is open

    // The frame's nodes and moves, for the boards.
    Sprite* board() const { return board_; }
    Sprite* closeButton() const { return closeButton_; }
    Node* dimmer() const { return dimmer_; }
    Point boardPoint(Point world) const { return board_->toLocal(world); }
    void squash(Node* button, std::function<void()> then);  // the answer of a button to a tap
    void close(float delay = 0.3f);                         // bounces the board out, then the common close

private:
    AllAlert();
    void addSprites();
    void checkSchedule();
    void closed();

    AlertKind kind_;
    Sprite* dimmer_ = nullptr;
    Sprite* board_ = nullptr;
    Sprite* closeButton_ = nullptr;
    std::unique_ptr<Board> content_;
};

AllAlert* openAlert(Node* on, AlertKind kind);
bool alertOpen(const Node* on);  // a pop-up is up on this node

}  // namespace game
