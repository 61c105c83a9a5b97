/*
 * Matches tapped food with a customer's order, animates the handover and books the result for the
 * stage. A serving marks the item and adds its coins to the customer's OrderValue; once the order
 * is complete, the customer leaves and payFor books that value. TargetProgress goes up per item or
 * per like if that is the level's target, while with a coin target the value is earned at the end
 * of a flight to the header. Progress changes at once, but the header shows it when the flying
 * icon arrives.
 */
#include "kitchens/serving.h"

#include "core/progress.h"
#include "core/tasks.h"
#include "engine/text_format.h"
#include "kitchens/kitchen.h"

namespace game {
namespace {

constexpr float likedPatience = 40;  // per cent of the patience that must be left for a like

enum TaskOfRestaurant { DishTask = 1, DrinkTask = 2, SideTask = 3 };

// Tasks are numbered in threes per kitchen: a drink in kitchen 2 gives (2 - 1) * 3 + 2 = 5. Food
// other than Drink and Side counts as a dish.
int taskFor(int kitchenNo, Food food) {
    const int own = food == Drink ? DrinkTask : food == Side ? SideTask : DishTask;
    return (kitchenNo - 1) * 3 + own;
}

}  // namespace

bool Serving::serve(Food food, Point from) {
    // The order of the list decides who is first. One call serves at most one item, so two equal
    // dishes in an order need two calls.
    for (Customer* customer : kitchen_.customers.EnteredCustomers()) {
        if (!customer->PatienceBar->busy()) continue;
        for (OrderedItem& item : customer->order) {
            if (item.served || item.food != food) continue;
            serve(*customer, item, from);
            return true;
        }
    }
    return false;
}

void Serving::serve(Customer& customer, OrderedItem& item, Point from) {
    countForTask(taskFor(kitchen_.record.kitchenNo, item.food));
    // Marked before the animations start, so another call during the flight goes on to the next
    // matching item.
    item.served = true;
    ++customer.ServedCount;
    customer.OrderValue += kitchen_.equipment.coins(item.food);

    const Dish& dish = *kitchen_.record.dish(item.food);
    const std::string picture = kitchen_.equipment.fill(dish.picture + ".png", dish.levels);
    Sprite* flying = customer.FoodBoard->addSprite(kitchen_.file(picture), customer.FoodBoard->toLocal(from));
    flying->globalZ = 1;
    flying->run(
        sequence(jumpTo(0.1f, item.OrderThumb->position, 100), scaleTo(0.1f, 0), call([flying] { flying->remove(); })));
    // Waits for the 0.1 seconds of the jump, so the ordered picture starts to shrink when the dish
    // reaches it.
    item.OrderThumb->run(sequence(wait(0.1f), scaleTo(0.1f, 0)));
    if (item.food & Main) item.OrderTick->run(sequence(scaleTo(0.2f, 1), wait(0.2f), scaleTo(0.1f, 0)));

    if (kitchen_.rule.target == TargetKind::Items) {
        ++kitchen_.stage.TargetProgress;
        PlateMoveAction(customer);
    }
    if (customer.complete()) completeCustomer(customer);
}

void Serving::completeCustomer(Customer& customer) {
    countForTask(CustomersTask);
    if (kitchen_.rule.target == TargetKind::Likes && customer.PatienceBar->percentage() >= likedPatience) {
        ++kitchen_.stage.TargetProgress;
        customer.LikeIcon->visible = false;
        MoveLike(customer);
    }
    kitchen_.customers.leaveServed(customer);
    payFor(customer);
}

void Serving::payFor(Customer& customer) {
    // A customer is booked either here or in the callback of CoinAction, which ends with the same
    // steps. An OrderValue of 0 takes the direct way even if coins are the target, so no empty
    // coin flies but the customer still counts as done.
    if (kitchen_.rule.target == TargetKind::Coins && customer.OrderValue > 0) {
        CoinAction(customer);
        return;
    }
    earnCoins(customer.OrderValue);
    ++kitchen_.stage.DoneCustomers;
    kitchen_.stage.CheckLevelDone();
}

void Serving::PlateMoveAction(const Customer& customer) {
    countForTask(ItemsTask);
    const Point start = customer.seat->plateIcon;
    Sprite* icon = kitchen_.addSprite("header_target_2.png", onScreen(start));
    icon->scale = state().minscale;
    icon->globalZ = 1;
    icon->run(sequence(moveTo(0.3f, onScreen(438, 744)), call([this, icon] {
                           icon->remove();
                           kitchen_.header.showProgress(kitchen_.stage.TargetProgress);
                       })));
}

void Serving::MoveLike(const Customer& customer) {
    countForTask(LikesTask);
    Sprite* like = kitchen_.header.panel()->addSprite("customer_food_like.png", customer.seat->likeIcon);
    like->run(sequence(moveTo(0.3f, {184, 45}), call([this, like] {
                           like->remove();
                           kitchen_.header.showProgress(kitchen_.stage.TargetProgress);
                       })));
}

// The header doesn't show the doubling by the booster, which the total contains as soon as the stage is won.
void Serving::showCoins() {
    // With the booster, a won stage with a total of 240 shows 120; before the win, the total is
    // shown as it is.
    const bool doubled = state().isLevelDone && state().isDoubleCoinBoosterActive;
    kitchen_.header.showProgress(state().TotalLocalCoin / (doubled ? 2 : 1));
}

void Serving::CoinAction(Customer& customer) {
    const float full = state().minscale;
    Sprite* coin = customer.CustomerCoin;
    coin->scale.x = full;
    const auto fly = [this, coin, &customer] {
        Particles* sparks = kitchen_.addParticles("CoinMoveParticle.plist", coin->position, 50);
        sparks->setPicture(format("coin_particle_%d.png", state().WorldNo));
        sparks->scale.y = -1;
        // Coins are earned when the sparks arrive, and the header is refreshed after that. The
        // lambdas hold the customer by reference, so it has to exist until then.
        sparks->run(sequence(moveTo(0.2f, onScreen(512, 800)), call([this, sparks, &customer] {
                                 sparks->remove();
                                 earnCoins(customer.OrderValue);
                                 showCoins();
                                 ++kitchen_.stage.DoneCustomers;
                                 kitchen_.stage.CheckLevelDone();
                             })));
    };
    coin->run(sequence(wait(0.1f), together(show(), scaleTo(0.1f, full), playSound("coin_in.mp3")), wait(0.5f), hide(),
                       call(fly)));
}

}  // namespace game
