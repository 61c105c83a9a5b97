// The base class for the content of a pop-up. AllAlert creates the dimmer, the board's picture and what its BoardRecord
// names; the derived class adds texts and buttons and reacts to them.
#pragma once

#include <optional>
#include <string>

#include "engine/pictures.h"
#include "popups/all_alert.h"

namespace game {

class Board {
public:
    explicit Board(AllAlert& alert) : alert_(alert), board_(*alert.board()) {}
    Board(const Board&) = delete;
    Board& operator=(const Board&) = delete;
    virtual ~Board() = default;

    virtual void build() = 0;
    virtual void tap(Point) {}                  // a tap, in screen pixels, that hit no button
    virtual void poll() {}                      // called every frame
    virtual void closed() { alert_.remove(); }  // called after the closing animation; has to remove the pop-up

protected:
    AllAlert& alert_;
    Sprite& board_;
};

// The parts of a pop-up that AllAlert creates. Positions are in pixels of the board's picture.
struct BoardRecord {
    struct Picture {
        std::string file;
        Point at;
    };
    enum class Opening { bounce, atOnce, stretch };

    AlertKind kind;
    std::unique_ptr<Board> (*make)(AllAlert&);
    std::string picture;
    std::string cover = {};                 // a second picture over the first one, with z-order 2
    std::optional<Point> closeButton = {};  // if empty, only the board's own buttons close it
    float rainbow = 0;                      // y position of the rainbow behind the board; 0: no rainbow
    Picture glow = {};                      // behind the board
    bool glowFadesIn = true;
    Picture burst = {};
    Opening opening = Opening::bounce;
};

const BoardRecord* boardRecord(int kind);  // null for an unknown kind

}  // namespace game
