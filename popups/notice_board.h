// Boards with one thing to say and one button: the table in notice_board.cpp has a row for each.
#pragma once

#include "popups/board.h"

namespace game {

struct Notice;

class NoticeBoard final : public Board {
public:
    explicit NoticeBoard(AllAlert& alert);
    void build() override;
    void closed() override;

private:
    const Notice& notice_;
};

}  // namespace game
