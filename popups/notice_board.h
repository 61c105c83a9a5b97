// Boards with a message and one button. Each one is an entry in notice_board.cpp.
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

const BoardRecord* noticeRecord(int kind);  // null if this kind is not a notice

}  // namespace game
