/*
 * Plays a running stage one tap at a time. Each turn lists the unserved orders of waiting
 * customers, then tries to serve finished food, next to advance a dish and last to start the side
 * machine; the first step that taps ends the turn. Kitchens that bake take their dish steps from
 * bake(), others from finishDish() and then cook(). Nothing is remembered between turns, so game
 * time has to pass between them for the kitchen to change. The static functions set global and
 * saved values before a screen is created.
 */
#include "tests/harness/cook.h"

#include <algorithm>

#include "core/restaurant.h"
#include "popups/all_alert.h"

namespace game {
namespace {

void chooseOnMap(const KitchenRecord& record) {
    state().WorldNo = restaurant(record.kitchenNo).world();
    state().MainLevelNumber = restaurant(record.kitchenNo).number();
}

}  // namespace

Kitchen* Cook::startStage(Play& play, const KitchenRecord& record, int level, int stage, bool beginner) {
    chooseOnMap(record);
    state().LevelNumber = state().Getno = level;
    state().SubLevelNumber = stage;
    // The hints stay saved as true, so a later beginner start with the same saved values does not
    // bring them back.
    if (!beginner) {
        for (const std::string& hint : restaurant(record.kitchenNo).hints) saved().setBool(hint, true);
    }
    director().resume();  // the failed board of the previous stage may have paused the game
    // The scene owns the kitchen, so the returned pointer is valid only while that scene lives.
    Kitchen* kitchen = play.open(std::make_unique<Kitchen>(record));
    while (alertOpen(kitchen)) play.frame();
    play.frame();
    return kitchen;
}

void Cook::openShop(Play& play, const KitchenRecord& record, const Screens::Maker& shop) {
    chooseOnMap(record);
    play.show(shop());
}

// Writes saved values only, so call it before startStage(). With step 3, NoOfPlate and NoOfFrayer
// become 4 and the machines and ingredients 3, while DecorationNo is the number of toppings
// whatever the step.
void Cook::buyEverything(const KitchenRecord& record, int step) {
    const Restaurant& owner = restaurant(record.kitchenNo);
    saved().setInt(owner.key("NoOfPlate"), step + 1);
    saved().setInt(owner.key("NoOfFrayer"), step + 1);
    saved().setInt(owner.key("GlassMachineValue"), step);
    saved().setInt(owner.key("DecorationNo"), static_cast<int>(record.toppings.size()));
    saved().setInt(owner.sideKey(), step);
    for (const Ingredient& item : record.ingredients) saved().setInt(levelKey(record, item.part), step);
}

// Time is counted in pauses, not measured: work(1, 0.5) makes two turns. A turn that taps also
// runs the frame inside Play::tap(), so slightly more game time passes. The pause must be above
// zero or the loop does not end.
void Cook::work(double seconds, double pause) {
    for (double passed = 0; passed < seconds; passed += pause) {
        tapNext();
        play_.pass(pause);
    }
}

// Gives up after 900 counted seconds, so returning does not mean that the stage was won; the
// caller has to check.
void Cook::workUntilEnd(double pause) {
    for (double passed = 0; passed < 900 && kitchen_.playing() && !kitchen_.stage.stopped(); passed += pause) {
        tapNext();
        play_.pass(pause);
    }
}

// Two customers who want the same dish give two equal entries. cook() counts these duplicates and
// bake() strikes them off one by one.
std::vector<Food> Cook::wanted() const {
    std::vector<Food> orders;
    for (const Customer* customer : kitchen_.customers.EnteredCustomers()) {
        if (!customer->PatienceBar->busy()) continue;
        for (const OrderedItem& item : customer->order)
            if (!item.served) orders.push_back(item.food);
    }
    return orders;
}

// Returns true so that it can end a chain of conditions and report the turn as used.
bool Cook::tap(const Node* node) {
    play_.tap(node);
    return true;
}

bool Cook::tapNext() {
    const std::vector<Food> orders = wanted();
    if (serveWhatIsReady(orders)) return true;
    return (bakes() ? bake(orders) : finishDish(orders) || cook(orders)) || startSideMachine(orders);
}

// Food must equal an order exactly: a plate with Base | Main is not served for an order that also
// has a topping. Finished dishes wait in the ovens of a kitchen that bakes, and on the plates
// elsewhere.
bool Cook::serveWhatIsReady(const std::vector<Food>& orders) {
    const auto wants = [&](Food food) { return std::ranges::find(orders, food) != orders.end(); };
    if (bakes()) {
        for (const Cooker& oven : kitchen_.dishes->cookers())
            if (oven.state == Cooking::Cooked && wants(oven.food) && open(CookerGate)) return tap(oven.figure);
    } else if (open(PlateGate)) {
        for (const Plate& plate : kitchen_.dishes->plates())
            if (plate.food != Nothing && wants(plate.food)) return tap(plate.figure);
    }
    if (open(GlassGate) && wants(Drink)) {
        for (const Glass& glass : kitchen_.drinks->glasses())
            if (glass.state == Filling::Full) return tap(glass.figure);
    }
    if (kitchen_.sides && open(SideSlotGate) && wants(Side)) {
        for (const SideSlot& slot : kitchen_.sides->slots())
            if (slot.state == Filling::Full) return tap(slot.figure);
    }
    return false;
}

// Adds toppings to one dish at a time, because the game puts a topping on the first plate that can take it.
bool Cook::finishDish(const std::vector<Food>& orders) {
    const DishLine& line = *kitchen_.dishes;
    const auto started =
        std::ranges::find_if(line.plates(), [](const Plate& plate) { return (plate.food & Main) != 0; });
    if (started == line.plates().end()) {
        const auto done = std::ranges::find(line.cookers(), Cooking::Cooked, &Cooker::state);
        if (done == line.cookers().end() || !open(CookerGate)) return false;
        // A cooked main needs a plate that holds just a base. Without one, this turn lays the base
        // and a later turn taps the cooker.
        if (kitchen_.record.hasBase() && std::ranges::find(line.plates(), Base, &Plate::food) == line.plates().end()) {
            return open(BaseTrayGate) && tap(line.BaseTray());
        }
        return tap(done->figure);
    }
    return top(*started, orders);
}

bool Cook::top(const Plate& plate, const std::vector<Food>& orders) {
    if (!open(ToppingGate)) return false;
    // Looks for an order that has all parts of the plate and at least one more. An order for
    // exactly this food is left to serveWhatIsReady(), as no topping would be missing.
    const auto target = std::ranges::find_if(
        orders, [&](Food order) { return (order & plate.food) == plate.food && order != plate.food; });
    if (target == orders.end()) return false;
    for (const Tray& tray : kitchen_.dishes->toppings())
        if ((*target & tray.record->part) && !(plate.food & tray.record->part)) return tap(tray.figure);
    return false;
}

bool Cook::cook(const std::vector<Food>& orders) {
    const DishLine& line = *kitchen_.dishes;
    // Burnt food is cleared first, because a burnt cooker is not free and would count as cooking
    // below.
    for (const Cooker& cooker : line.cookers())
        if (cooker.state == Cooking::Burnt && open(CookerGate)) return tap(cooker.figure);
    const auto dishes = std::ranges::count_if(orders, [](Food order) { return (order & Main) != 0; });
    const auto bases = std::ranges::count(line.plates(), Base, &Plate::food);
    const auto empty = std::ranges::count(line.plates(), Nothing, &Plate::food);
    if (kitchen_.record.hasBase() && bases == 0 && empty > 0 && dishes > 0 && open(BaseTrayGate))
        return tap(line.BaseTray());
    const auto free = std::ranges::count(line.cookers(), Cooking::Free, &Cooker::state);
    // Cooked food still in its cooker counts too. With three dishes ordered and two of four
    // cookers in use, 2 < 3 starts another; at three in use it stops.
    const auto cooking = static_cast<std::ptrdiff_t>(line.cookers().size()) - free;
    return free > 0 && cooking < dishes && open(RawTrayGate) && tap(line.RawTray());
}

// Takes a copy of the orders, because it erases each one that an oven already covers. Two equal
// orders and one such dish in the oven leave one to prepare.
bool Cook::bake(std::vector<Food> orders) {
    const DishLine& line = *kitchen_.dishes;
    for (const Cooker& oven : line.cookers()) {
        if (oven.state == Cooking::Burnt && open(CookerGate)) return tap(oven.figure);
        if (const auto baking = std::ranges::find(orders, oven.food); baking != orders.end()) orders.erase(baking);
    }
    const auto raw = std::ranges::find_if(line.plates(), [](const Plate& plate) { return plate.food != Nothing; });
    if (raw == line.plates().end()) {
        const bool dishes = std::ranges::any_of(orders, [](Food order) { return (order & Main) != 0; });
        return dishes && open(RawTrayGate) && tap(line.RawTray());
    }
    // A plate that matches no remaining order still lacks toppings; one that matches goes into a
    // free oven.
    if (std::ranges::find(orders, raw->food) == orders.end()) return top(*raw, orders);
    const bool room = std::ranges::find(line.cookers(), Cooking::Free, &Cooker::state) != line.cookers().end();
    return room && open(PlateGate) && tap(raw->figure);
}

// The check for sides comes first because the pointer is null in a kitchen without them.
bool Cook::startSideMachine(const std::vector<Food>& orders) {
    if (!kitchen_.sides || !open(SideMachineGate) || kitchen_.sides->running()) return false;
    const auto empty = std::ranges::count(kitchen_.sides->slots(), Filling::Empty, &SideSlot::state);
    return empty > 0 && std::ranges::find(orders, Side) != orders.end() && tap(kitchen_.sides->machine().node());
}

}  // namespace game
