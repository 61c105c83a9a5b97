// One present a day: seven days with coins or diamonds, which then start again, and four gift boxes that open after 8,
// 15, 22 and 30 presents in all.
#pragma once

#include <array>

#include "popups/board.h"

namespace game {

class DailyBonusBoard final : public Board {
public:
    using Board::Board;
    void build() override;
    void tap(Point at) override;

private:
    enum class DayLook { Waiting = 1, Claimed, Offered };
    struct Day {
        Sprite* tile;
        Label* title;
        Label* amount;
        Sprite* tick;
    };
    struct GiftBox {
        Sprite* picture;
        Sprite* note;  // how many presents are missing
        Label* noteText;
        bool opened;
    };

    void addDay(int number);
    void showDay(int number, DayLook look);
    void offerNextDay();
    void claim();
    void saveClaim();
    void sparkle(const std::string& picture, Point at);

    void addGiftBox(int number);
    void showTrack();
    void closeNotes();
    void BoxOpenAction(int number);

    int BonusDay = 0;  // the day whose present is offered; 0 for none
    std::array<Day, 7> days_{};
    std::array<GiftBox, 4> boxes_{};
    ProgressBar* track_ = nullptr;
    Sprite* claimButton_ = nullptr;
    Sprite* doneButton_ = nullptr;
};

}  // namespace game
