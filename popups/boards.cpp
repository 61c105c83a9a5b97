// Every kind of pop-up, with what the frame builds for it. A new one is a row here and a Board of its own.
#include <array>

#include "popups/board.h"
#include "popups/target_intro.h"

namespace game {

namespace {

template <class Kind>
std::unique_ptr<Board> make(AllAlert& alert) {
    return std::make_unique<Kind>(alert);
}

using Opening = BoardRecord::Opening;

const std::vector<BoardRecord>& boards() {
    static const std::vector<BoardRecord> all = {
        {.kind = LevelTargetAlert,
         .make = make<TargetIntro>,
         .picture = "start_note_board.png",
         .opening = Opening::stretch},
    };
    return all;
}

}  // namespace

const BoardRecord* boardRecord(int kind) {
    for (const BoardRecord& board : boards())
        if (board.kind == kind) return &board;
    return nullptr;
}

}  // namespace game
