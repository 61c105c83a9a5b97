// Boards with one thing to say and one button: a new one is a row in the table of notice_board.cpp, and nothing else.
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

const BoardRecord* noticeRecord(int kind);  // null where there is no such notice

}  // namespace game
