// The layer of every pop-up: dimmer, board, buttons, opening and closing. openAlert() opens one. What a certain kind of
// pop-up shows and does is in its own Board class; boards.cpp lists the kinds.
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
    static std::unique_ptr<AllAlert> create();  // a pop-up of the kind in state().AlertNo; null for an unknown kind
    ~AllAlert() override;

    AlertKind kind() const { return kind_; }  // state().AlertNo may already name another pop-up

    bool onTouchesBegan(Point at) override;
    bool onKeyReleased() override { return true; }  // the back key does nothing while a pop-up is open

    // The following functions are for the Board classes. A tapped button plays a short animation and then calls `act`;
    // during the animation all buttons are disabled. A button is also disabled while it is hidden, moving or tagged
    // `disabledTag`.
    static constexpr int disabledTag = 10;
    using Act = std::function<void()>;
    Sprite* addButton(const std::string& file, Point at, Act act);  // on the board
    Sprite* addButton(Node* on, const std::string& file, Point at, Act act, int zOrder = 0);
    // Disables all buttons except this one, or except those on this node; null enables all again.
    void answerOnly(const Node* part) { onlyPart_ = part; }
    void close();                                 // plays the closing animation, then calls Board::closed()
    void leaveFor(const Screens::Maker& screen);  // opens another screen

    Sprite* board() const { return board_; }
    Sprite* closeButton() const { return closeButton_; }  // null if the board has none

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
    std::vector<Button> buttons_;
    const Node* onlyPart_ = nullptr;
    bool answering_ = false;  // the animation of a tapped button is running
    bool closing_ = false;
    std::unique_ptr<Board> content_;
};

AllAlert* openAlert(Node* on, AlertKind kind);  // null for an unknown kind
bool alertOpen(const Node* on);                 // whether the node has an open pop-up
AlertKind openAlertKind(const Node* on);        // NoAlert if the node has no open pop-up

}  // namespace game
