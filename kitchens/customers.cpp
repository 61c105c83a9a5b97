/*
 * Brings the customers of a stage to their seats and runs their patience. build() creates them all
 * off the screen, and arrive() sends a range of them in at intervals. Outside the tutorial,
 * walkIn() then starts two things that run side by side for Ch_StayTime: the patience bar and the
 * chain of moods in PlayAnimation(). The chain ends in leaveAngry() unless leaveServed() stops it,
 * and both pass the seat on through EnterNewChracter(). Customers are numbered from 1, the bonus
 * ones after those of the stage.
 */
#include "kitchens/customers.h"

#include <algorithm>
#include <utility>

#include "engine/text_format.h"
#include "kitchens/kitchen.h"

namespace game {
namespace {

constexpr int seatCount = 4;
constexpr int doneMood = 4;  // the mood of a served customer; a waiting one has moods 0 to 3
constexpr float farLeft = -500;
constexpr float farRight = 1200;

const std::array<Seat, seatCount> seats{{{105, {106, 400}, {186, 562}, {-80, -170}},
                                         {857, {941, 400}, {971, 562}, {680, -167}},
                                         {357, {357, 430}, {456, 562}, {204, -168}},
                                         {602, {628, 430}, {703, 562}, {414, -166}}}};

struct Character {
    float y;
    Point board;  // position of the order board on the figure
};

constexpr std::array<Character, 9> characters{{{418, {115, 175}},
                                               {416, {99, 175}},
                                               {411, {97, 183}},
                                               {413, {99, 180}},
                                               {413, {109, 176}},
                                               {428, {102, 163}},
                                               {420, {87, 170}},
                                               {446, {112, 145}},
                                               {459, {116, 130}}}};

float seatY(const Customer& customer) { return characters[customer.CharacterNo - 1].y; }
Point seatPoint(const Customer& customer) { return onScreen(customer.seat->x, seatY(customer)); }

void play(const Customer& customer, int mood, bool loop) {
    customer.figure->play(format("ch%d%s", customer.CharacterNo, state().AnimationList[mood]), loop);
}

}  // namespace

void Customers::build() {
    queue_ = kitchen_.add(std::make_unique<Node>());
    const int total = kitchen_.orders.customers() + static_cast<int>(kitchen_.orders.bonus.size());
    // Room for everyone is needed up front: actions, entered_ and freed_ keep references and
    // pointers to the elements, which would dangle if the vector grew.
    all_.reserve(total);
    for (int number = 1; number <= total; ++number) addCustomer(number, total);
}

void Customers::addCustomer(int number, int total) {
    const int stageCustomers = kitchen_.orders.customers();
    Customer& customer = all_.emplace_back();
    customer.CharacterNo = (number - 1) % static_cast<int>(characters.size()) + 1;

    // Bonus customers count from 1 again, to match the seats that ExtraCharcterEntry() gives them.
    // With 9 stage customers, number 11 counts as 2 and waits on the right.
    const bool fromRight =
        (number > stageCustomers ? number - stageCustomers : number) % 2 == 0;  // seats 2 and 4 are on the right
    // Earlier customers are in front: with 12 in total, the first gets z 13 and the last gets 2.
    // That leaves 1 for those who walk away, see leave().
    customer.figure =
        kitchen_.addSkeleton(format("character_%d_ani", customer.CharacterNo),
                             onScreen(fromRight ? farRight : farLeft, seatY(customer)), total + 2 - number);
    customer.figure->scale = state().minscale * 0.8f;
    play(customer, 0, true);

    customer.FoodBoard =
        customer.figure->addSprite("customer_food_board.png", characters[customer.CharacterNo - 1].board);
    customer.FoodBoard->scale = 0;
    customer.PatienceBar =
        customer.FoodBoard->addProgressBar("customer_food_progress1.png", Fill::fromBottom, {23, 99});
    customer.PatienceBar->setPercentage(100);
    if (kitchen_.rule.target == TargetKind::Likes) {
        const float top = customer.FoodBoard->size().height / 2 - 28;
        customer.LikeIcon = customer.FoodBoard->addSprite("customer_food_like.png", {24, top});
    }
    customer.CustomerCoin = kitchen_.addSprite(format("coin_%d.png", state().WorldNo), {}, 52);
    customer.CustomerCoin->anchor = {0.5f, 0};
    customer.CustomerCoin->scale = 0;
    // Later customers have no seat until EnterNewChracter() or ExtraCharcterEntry() assigns one,
    // which must happen before walkIn() reads it.
    if (number <= seatCount) customer.seat = &seats[number - 1];
    SetCustomerOrder(customer, number);
}

void Customers::SetCustomerOrder(Customer& customer, int number) {
    const int stageCustomers = kitchen_.orders.customers();
    const Order& order = number <= stageCustomers ? kitchen_.orders.orders[number - 1]
                                                  : kitchen_.orders.bonus[number - stageCustomers - 1];
    const std::vector<Point> places =
        order.items() == 1 ? std::vector<Point>{{79, 102}} : std::vector<Point>{{79, 148}, {79, 66}};
    for (int item = 0; item < order.items(); ++item) {
        const Dish& dish = kitchen_.record.menu[(item == 0 ? order.first : order.second) - 1];
        const std::string picture = kitchen_.equipment.fill(dish.picture + "_thumb.png", dish.levels);
        Sprite* thumb = customer.FoodBoard->addSprite(kitchen_.file(picture), places[item]);
        Sprite* tick = customer.FoodBoard->addSprite("right_sign.png", places[item]);
        tick->scale = 0;
        customer.order.push_back({dish.food, thumb, tick});
    }
}

void Customers::arrive(int first, int last) {
    std::vector<Action> steps;
    for (int number = first; number <= std::min(last, count()); ++number) {
        // There is no wait before the first: with a Ch_Time of 10, customers 1 to 4 set out after
        // 0, 10, 20 and 30 seconds.
        if (number > first) steps.push_back(wait(static_cast<float>(state().Ch_Time)));
        steps.push_back(call([this, number] { CharcterEntry(number); }));
    }
    queue_->run(sequenceOf(std::move(steps)));
}

void Customers::ExtraCharcterEntry(int count) {
    const int stageCustomers = kitchen_.orders.customers();
    // count must not exceed the seats or the bonus orders, since both are indexed with it.
    for (int extra = 1; extra <= count; ++extra) customer(stageCustomers + extra).seat = &seats[extra - 1];
    arrive(stageCustomers + 1, stageCustomers + count);
}

void Customers::CharcterEntry(int number) { walkIn(customer(number), 1); }

void Customers::walkIn(Customer& customer, float seconds) {
    entered_.push_back(&customer);
    customer.CustomerCoin->position = onScreen(customer.seat->coin);
    customer.figure->run(sequence(moveTo(seconds, seatPoint(customer)), call([this, &customer] {
                                      StartProgress(customer);
                                      if (kitchen_.tutorial.running()) {
                                          kitchen_.tutorial.firstCustomerSits();
                                      } else {
                                          PlayAnimation(customer);
                                      }
                                  })));
}

void Customers::StartProgress(Customer& customer) {
    customer.FoodBoard->run(scaleTo(0.1f, 1));
    if (kitchen_.tutorial.running()) {
        // The endless action keeps the bar busy, which marks the customer as waiting, while its
        // percentage stays at 100.
        customer.PatienceBar->run(forever(wait(1)));  // this customer never loses patience
    } else {
        customer.PatienceBar->run(progressTo(static_cast<float>(state().Ch_StayTime), 0));
    }
}

// Each call shows one mood and schedules the next. With a Ch_StayTime of 40, moods 0 to 3 start at
// 0, 10, 20 and 30 seconds. The fourth call raises MoodIndex to 4, which ends the chain and breaks
// the condition, and leaveAngry() follows at 40, when the bar runs out.
void Customers::PlayAnimation(Customer& customer) {
    const float moodTime = static_cast<float>(state().Ch_StayTime) / 4;
    play(customer, customer.MoodIndex++, false);
    if (customer.MoodIndex < doneMood) {
        customer.figure->run(sequence(wait(moodTime), call([this, &customer] { PlayAnimation(customer); })));
    } else if (!customer.complete()) {
        kitchen_.stage.breakCondition(LevelCondition::Angry);
        customer.figure->stopActions();
        customer.figure->run(sequence(wait(moodTime), call([this, &customer] { leaveAngry(customer); })));
    }
}

void Customers::refillPatience() {
    for (Customer* customer : entered_) {
        if (!customer->PatienceBar->busy()) continue;
        // Without this, the old chain of moods would go on beside the new one and both would raise
        // MoodIndex.
        customer->figure->stopActions();
        customer->PatienceBar->stopActions();
        customer->PatienceBar->setPercentage(100);
        customer->MoodIndex = 0;
        StartProgress(*customer);
        PlayAnimation(*customer);
    }
}

void Customers::leaveAngry(Customer& customer) {
    if (customer.isServed) return;
    kitchen_.stage.customerSettled();
    customer.FoodBoard->run(scaleTo(0.5f, 0));
    leave(customer, 2);
    EnterNewChracter(customer);
    kitchen_.serving.payFor(customer);
}

// The next customer sets out at once and needs 2 seconds to the seat. This one is off the screen
// after 0.5 + 1 = 1.5 seconds, so the seat is empty by then.
void Customers::leaveServed(Customer& customer) {
    customer.isServed = true;
    kitchen_.stage.customerSettled();
    play(customer, doneMood, false);
    customer.PatienceBar->stopActions();
    // This cancels the rest of the moods, including a pending leaveAngry(). It must come before
    // the new action on the figure, which it would stop too.
    customer.figure->stopActions();
    customer.figure->run(sequence(wait(0.5f), call([this, &customer] { leave(customer, 1); })));
    customer.FoodBoard->run(sequence(wait(0.4f), scaleTo(0.1f, 0)));
    EnterNewChracter(customer);
}

void Customers::leave(Customer& customer, float seconds) {
    kitchen_.stage.DecreaseCustomer();
    customer.figure->z = 1;  // behind the order boards of the others
    customer.figure->run(sequence(moveTo(seconds, onScreen(farLeft, seatY(customer))), hide()));
}

void Customers::EnterNewChracter(Customer& gone) {
    if (!kitchen_.stage.seatsFill()) {
        freed_.push_back(&gone);
        return;
    }
    // Bonus customers join the line only in timed stages; elsewhere they wait for
    // ExtraCharcterEntry(). NextCustomer_ is the last number in line that has a seat, and starts
    // at 4 because addCustomer() seats the first four. With 10 stage customers and no time limit,
    // a seat stays empty once it has reached 10.
    const int queue =
        kitchen_.orders.customers() + (kitchen_.rule.timed() ? static_cast<int>(kitchen_.orders.bonus.size()) : 0);
    if (NextCustomer_ >= queue) return;
    Customer& next = customer(++NextCustomer_);
    next.seat = gone.seat;
    // addCustomer() put the even numbers on the right, but whoever takes over a seat enters from
    // the left.
    next.figure->position = onScreen(farLeft, seatY(next));
    walkIn(next, 2);
}

void Customers::fillFreedSeats() {
    // freed_ is emptied before the loop because EnterNewChracter() adds to it again if the seats
    // still may not fill.
    for (Customer* gone : std::exchange(freed_, {})) EnterNewChracter(*gone);
}

void Customers::hold(bool held) {
    held ? queue_->pause() : queue_->resume();
    for (Customer& customer : all_) {
        for (Node* node : {static_cast<Node*>(customer.figure), static_cast<Node*>(customer.PatienceBar)}) {
            held ? node->pause() : node->resume();
        }
    }
}

}  // namespace game
