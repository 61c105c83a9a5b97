// Every pop-up of the game. The opener writes the kind into AlertNo, creates the layer and adds it to itself at
// AlertZOrder with AlertTag; openAlert does the three in one. The frame (dimmer, board, opening and closing, buttons)
// is here; what is on the board and what it does is one small Board for each kind, found by its row in boards.cpp.
#pragma once

#include <functional>
#include <memory>
#include <vector>

#include "core/game_state.h"
#include "core/screens.h"
#include "engine/layer.h"

namespace game {

class Board;
struct BoardRecord;

class AllAlert final : public Layer {
public:
    static std::unique_ptr<AllAlert> create();  // of the kind in AlertNo; null when there is no such pop-up
    ~AllAlert() override;

    AlertKind kind() const { return kind_; }  // stays what it was built as, whatever AlertNo says later

    bool onTouchesBegan(Point at) override;
    bool onKeyReleased() override { return true; }  // the back key does nothing while a pop-up is open

    // For the boards. A button squashes when it is tapped and acts when that ends, and until then no other answers.
    // It is off while it is hidden, moving, tagged `usedTag` or not at full opacity.
    static constexpr int usedTag = 10;
    using Act = std::function<void()>;
    Sprite* addButton(const std::string& file, Point at, Act act);  // on the board
    Sprite* addButton(Node* on, const std::string& file, Point at, Act act, int zOrder = 0);
    void answerOnly(const Node* part) { onlyPart_ = part; }  // a button, or those on a picture; null: all again
    void close();  // bounces the board out, then tells the Board; no more taps from now on
    void leaveFor(const Screens::Maker& screen);  // where there is no such screen the pop-up just goes

    Sprite* board() const { return board_; }
    Sprite* closeButton() const { return closeButton_; }  // null on a board without one

private:
    struct Button {
        Sprite* sprite;
        Act act;
    };

    explicit AllAlert(const BoardRecord& record);
    void addSprites(const BoardRecord& record);
    void open(const BoardRecord& record);
    void press(const Button& button);
    void closed();

    AlertKind kind_;
    Sprite* board_ = nullptr;
    Sprite* closeButton_ = nullptr;
    std::vector<Button> buttons_;  // asked in this order
    const Node* onlyPart_ = nullptr;
    bool answering_ = false;  // a button is squashing
    bool closing_ = false;
    std::unique_ptr<Board> content_;
};

AllAlert* openAlert(Node* on, AlertKind kind);  // null, and AlertNo 0, when there is no such pop-up
bool alertOpen(const Node* on);                 // a pop-up is up on this node
AlertKind openAlertKind(const Node* on);        // which one; NoAlert while none is

}  // namespace game
