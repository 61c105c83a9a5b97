/*
 * Builds the shop's dialogs as sprites with labels and buttons at fixed positions. Each function
 * hands an unattached board to its caller, and the shop adds it to its layer and reacts to
 * closeButton and upgradeButton. Levels, prices and payments are read while the board is built, so
 * an open board doesn't follow later changes. A null upgradeButton tells the shop that nothing can
 * be bought there.
 */
#include "kitchens/shop/boards.h"

#include "core/game_state.h"
#include "engine/text_format.h"
#include "popups/board_parts.h"

namespace game {
namespace {

constexpr float smallCoin = 0.7f;

void addNumber(Node* on, int number, Point at, float size = 30) {
    on->addLabel(std::to_string(number), brownText(size), at);
}

Sprite* addCoin(Node* on, Point at, float scale = 1) {
    Sprite* coin = on->addSprite(format("header_target_1_%d.png", state().WorldNo), at);
    coin->scale = scale;
    return coin;
}

void addTitle(ShopBoard& board, const ShopItem& item, float size, Point at) {
    board.addLabel(item.name, {.size = size, .outline = 2, .outlineColour = {191, 36, 69}}, at);
}

// Seconds that a machine needs to cook or fill, by the step of its level.
int machineSeconds(const ShopItem& item, int step) {
    // The tables are indexed by the step itself, from 1 to 3, not by step - 1 like the prices.
    const auto& seconds = item.kind == ShopItem::Cooker         ? state().FoodCookTime
                          : item.kind == ShopItem::DrinkMachine ? state().JuiceMakeTime
                                                                : state().OneTapMakeTime;
    return seconds.at(step);
}

// Shows the coin price alone if the player has enough. Otherwise it adds the mixed payment: a
// price of 100 with 60 coins reads 100 or 60 + 8 diamonds.
void addPrice(ShopBoard& board, int price) {
    const Payment payment = paymentOf(price);
    if (payment.inCoins) {
        addCoin(&board, {206, 159});
        addNumber(&board, price, {274, 158});
        return;
    }
    TextStyle bold = brownText(25);
    bold.bold = true;
    addCoin(&board, {64, 160}, smallCoin);
    board.addLabel(std::to_string(price), bold, {122, 160});
    board.addLabel("or", brownText(25), {187, 160});
    addCoin(&board, {232, 160}, smallCoin);
    addNumber(&board, payment.coins, {291, 160}, 25);
    board.addLabel("+", brownText(28), {341, 157});
    board.addSprite("upgrade_diamond.png", {371, 160});
    addNumber(&board, payment.diamonds, {417, 160}, 25);
}

// Adds the picture only. It reacts to taps if the caller stores the result as the board's
// upgradeButton.
Sprite* addUpgradeButton(ShopBoard& board, const char* picture = "alert_upgrade_button.png") {
    return board.addSprite(picture, {board.centre().x, 70});
}

}  // namespace

// The item must be below its top level: at step 3 there is no next step, and the lookup in
// nowAndNext, which has two entries, would throw.
std::unique_ptr<ShopBoard> upgradeBoard(const Stock& stock, const ShopItem& item) {
    const bool earning = item.kind == ShopItem::Earning;
    const int picture = earning ? 3 : item.machine() ? 2 : 1;
    auto board = std::make_unique<ShopBoard>(format("alert_upgrade_%d.png", picture));
    const float middle = board->centre().x - 10;
    const int step = stock.step(item);
    const int level = stock.level(item);

    if (item.machine()) {  // its board is taller and has a second row for the seconds
        board->closeButton = board->addSprite("alert_close.png", {465, 390});
        addTitle(*board, item, item.titleSize, {middle, 400});
        addNumber(board.get(), level, {187, 301});
        addNumber(board.get(), level + 1, {366, 301});
        addNumber(board.get(), machineSeconds(item, step), {187, 235});
        addNumber(board.get(), machineSeconds(item, step + 1), {367, 235});
    } else {
        board->closeButton = board->addSprite("alert_close.png", {465, 330});
        addTitle(*board, item, item.titleSize, {middle, 330});
        // Plates at their first level show 2 and 3. An ingredient with ShownCoins(4, 6, 9) shows 6
        // and 9 at step 2, from nowAndNext[1].
        const std::array<int, 2> shown =
            earning ? item.coins.nowAndNext.at(step - 1) : std::array<int, 2>{level, level + 1};
        addNumber(board.get(), shown[0], {187, 233});
        addNumber(board.get(), shown[1], {369, 233});
        if (earning) {
            addCoin(board.get(), {132, 231});
            addCoin(board.get(), {312, 231});
        }
    }
    addPrice(*board, stock.price(item));
    // This button isn't stored, so a tap on it does nothing and the player doesn't get to the
    // offer with diamonds.
    if (stock.tooExpensive(item)) {
        addUpgradeButton(*board, "alert_upgrade_button1.png");
    } else {
        board->upgradeButton = addUpgradeButton(*board);
    }
    return board;
}

// Offers to replace the missing coins by diamonds: for a price of 100 and 60 coins it shows 60 and
// 8. Without enough diamonds the board can only be closed.
std::unique_ptr<ShopBoard> shortfallBoard(const Stock& stock, const ShopItem& item) {
    auto board = std::make_unique<ShopBoard>("alert_not_enough.png");
    const Payment payment = paymentOf(stock.price(item));
    addCoin(board.get(), {144, 163}, smallCoin);
    addNumber(board.get(), payment.coins, {205, 163}, 25);
    addNumber(board.get(), payment.diamonds, {333, 163}, 25);
    board->closeButton = board->addSprite("alert_close.png", {465, 330});
    if (payment.possible) board->upgradeButton = addUpgradeButton(*board);
    return board;
}

std::unique_ptr<ShopBoard> topLevelBoard(const ShopItem& item) {
    // These pictures are numbered differently from those of upgradeBoard: here 2 is for
    // ingredients and 3 for machines.
    const int picture = item.kind == ShopItem::Earning ? 2 : item.machine() ? 3 : 1;
    auto board = std::make_unique<ShopBoard>(format("alert_upgrade_done%d.png", picture));
    const float raised = item.machine() ? 70 : 0;
    addTitle(*board, item, item.topTitleSize, {board->centre().x, 252 + raised});
    if (item.machine()) {
        addNumber(board.get(), item.topLevel(), {312, 221});
        addNumber(board.get(), machineSeconds(item, 3), {312, 152});
    } else {
        const bool earning = item.kind == ShopItem::Earning;
        if (earning) addCoin(board.get(), {223, 150});
        // An ingredient shows its coins at the top level, plates show the level itself, which is
        // 4.
        addNumber(board.get(), earning ? item.coins.top : item.topLevel(), {278, 151});
    }
    board->closeButton = board->addSprite("alert_close.png", {466, item.machine() ? 308.0f : 230.0f});
    return board;
}

std::unique_ptr<ShopBoard> lockedBoard(int opensAtLevel) {
    auto board = std::make_unique<ShopBoard>("alert_upgrade_unlock.png");
    // Stored as closeButton, so a tap on it just shuts the board.
    board->closeButton = board->addSprite("alert_upgrade_unlock_button.png", {board->centre().x, 69});
    board->addLabel(format("Level %d", opensAtLevel), {.size = 40, .colour = {255, 0, 0}}, {board->centre().x, 163});
    return board;
}

}  // namespace game
