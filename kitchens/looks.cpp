/*
 * Turns the state of a station and the levels of the equipment into attachment names, as defaults
 * for a restaurant's own class. Most names join the restaurant's prefix to a level, which is read
 * from the shared equipment at the time of the call, so a new level shows the next time that a
 * station asks. An empty list means that there is nothing to attach.
 */
#include "kitchens/looks.h"

#include "engine/text_format.h"
#include "kitchens/machine_looks.h"
#include "kitchens/pan.h"

namespace game {

Looks::Attachments Looks::numbered(const std::string& name, int count) {
    Attachments all;
    for (int number = 1; number <= count; ++number) all.push_back(name + std::to_string(number));
    return all;
}

Looks::Attachments Looks::halves(const std::string& name, int count) {
    Attachments all;
    for (const std::string& piece : numbered(name, count)) add(all, numbered(piece + "_", 2));
    return all;
}

void Looks::add(Attachments& to, const Attachments& more) { to.insert(to.end(), more.begin(), more.end()); }

Looks::Attachments Looks::rawTray() const { return {format("%s_raw_%d", prefix_, equipment_.level(Main))}; }

Looks::Attachments Looks::rawPieces(std::array<int, 3> byLevel) const {
    // The level must be 1 to 3, or at() throws. With {2, 3, 4} at level 2, the names end in
    // _raw_2_1, _raw_2_2 and _raw_2_3.
    const int level = equipment_.level(Main);
    return numbered(format("%s_raw_%d_", prefix_, level), byLevel.at(level - 1));
}

Looks::Attachments Looks::plate(Food food) const {
    if (food == Nothing) return {};
    Attachments layers{format("%s_ready_cook_%d", prefix_, equipment_.level(Main))};
    add(layers, toppings(prefix_ + "_ready_deco_", food));
    return layers;
}

Looks::Attachments Looks::toppings(const std::string& name, Food food) const {
    Attachments all;
    for (const auto& [topping, number] : {std::pair{Topping1, 1}, {Topping2, 2}, {Topping3, 3}, {Topping4, 4}}) {
        if (food & topping) all.push_back(format("%s%d_%d", name, number, equipment_.level(topping)));
    }
    return all;
}

Looks::Attachments Looks::glass(Filling) const { return {format("%s_drink_%d", prefix_, equipment_.level(Drink))}; }

Looks::Attachments Looks::sideSlot(bool full) const {
    if (!full) return {};
    return {format("%s_tap_food_%d", prefix_, equipment_.level(Side))};
}

std::string Looks::cookerBoard() const { return format("fryer_%d.png", equipment_.NoOfFrayer - 1); }

Looks::Attachments Looks::cooker(Cooking state, int) const {
    if (state == Cooking::Free) return {};
    // The state's number is part of the name: Raw is 1, Cooked 2 and Burnt 3, so the order of the
    // enum must match the pictures.
    return {format("%s_cook_%d_%d", prefix_, equipment_.level(Main), static_cast<int>(state))};
}

std::unique_ptr<CookerLook> Looks::makeCooker(Kitchen& kitchen, Node* board, int number) const {
    return std::make_unique<Pan>(kitchen, board, number);
}

std::unique_ptr<MachineLook> Looks::glassMachine(Kitchen&, Skeleton* glass, int) const {
    return std::make_unique<FigureMachine>(glass, Point{0, 40});
}

void wearInTurn(Skeleton* figure, const Looks::Attachments& attachments) {
    constexpr char nextTurn[] = "next turn";
    // The earlier loop has to end even if the new list is empty; what it attached last stays on
    // the figure.
    figure->unschedule(nextTurn);
    if (attachments.empty()) return;
    figure->attach(attachments[0]);
    // The callback outlives this call, so it keeps its own copy of the list. With three
    // attachments, `turn` goes 0, 1, 2, 0.
    figure->every(nextTurn, 0.2, [figure, attachments, turn = std::size_t{0}]() mutable {
        figure->detach(attachments[turn]);
        turn = (turn + 1) % attachments.size();
        figure->attach(attachments[turn]);
    });
}

}  // namespace game
