// What one kind of pop-up shows and does. The frame (AllAlert) brings the dimmer, the board's picture with all that its
// row in boards.cpp names, its opening and closing, and the answer of its buttons; a Board adds the rest.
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
    virtual void tap(Point) {}                  // one that hit none of the frame's buttons; in screen pixels
    virtual void poll() {}                      // every frame
    virtual void closed() { alert_.remove(); }  // the board has bounced out: give the way free, tell who waits

protected:
    AllAlert& alert_;
    Sprite& board_;
};

// A kind's row in the table of boards. Places are in the board picture's own pixels.
struct BoardRecord {
    struct Picture {
        std::string file;
        Point at;
    };
    enum class Opening { bounce, atOnce, stretch };

    AlertKind kind;
    std::unique_ptr<Board> (*make)(AllAlert&);
    std::string picture;
    std::string cover = {};                 // laid over the middle of the picture, under numbers and icons at z-order 2
    std::optional<Point> closeButton = {};  // none: only the board's own buttons or the opener end it
    float rainbow = 0;                      // its height; 0 for none
    Picture glow = {};                      // behind the board
    bool glowFadesIn = true;
    Picture burst = {};
    Opening opening = Opening::bounce;
};

const BoardRecord* boardRecord(int kind);  // null for a kind that does not exist

}  // namespace game
