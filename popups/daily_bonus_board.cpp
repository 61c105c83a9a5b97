/*
 * Hands out one present a day in cycles of seven, and gift boxes for the total number of presents
 * claimed. All progress is in the saved values: a mark per day, the date of the last claim, the
 * total and the track's length. build() draws them and offerNextDay() picks the day in BonusDay,
 * which claim() then relies on. Taps on the boxes arrive through tap(), because the boxes aren't
 * buttons of the pop-up.
 */
#include "popups/daily_bonus_board.h"

#include <algorithm>

#include "engine/audio.h"
#include "engine/platform.h"
#include "engine/saved_values.h"
#include "engine/text_format.h"
#include "popups/board_parts.h"
#include "popups/reward_show.h"

namespace game {
namespace {

constexpr std::array<Reward, 7> presents{coins(100), diamonds(2), coins(300), diamonds(4),
                                         coins(500), diamonds(6), coins(700)};
constexpr int lastDay = 7;
constexpr std::array<float, 7> dayX{100, 200, 300, 400, 500, 600, 702};

struct Gift {
    int presents;  // how many presents the player needs to open the box
    float x;
    std::vector<Reward> rewards;
};
const std::array<Gift, 4> gifts{{
    {8, 230, {minutesOfLife(10)}},
    {15, 389, {minutesOfLife(20), oneBooster(UltraCooker)}},
    {22, 547, {minutesOfLife(30), oneBooster(UltraCooker), oneBooster(InstantCook)}},
    {30, 710, {minutesOfLife(60), oneBooster(UltraCooker), oneBooster(DoubleCoin), diamonds(50)}},
}};
// Equals the number of presents that the last gift box needs.
constexpr int longestTrack = 30;

std::string claimedKey(int day) { return format("DayClaimNo%d", day); }
std::string openedKey(int box) { return format("DailyGiftGet%d", box); }
int trackLength() { return saved().getIntWithin("DailyPogressValue", 0, longestTrack); }
bool claimed(int day) { return saved().getInt(claimedKey(day)) > 0; }

// Checks only whether the dates are equal, so that a clock that was once set ahead doesn't block the presents.
bool claimedToday() {
    const LocalTime today = localTime();
    return saved().getInt("BonusStoreDate") == today.day && saved().getInt("BonusStoreMonth") == today.month &&
           saved().getInt("BonusStoreYear") == today.year;
}

void saveDateOfClaim() {
    const LocalTime today = localTime();
    saved().setInt("BonusStoreDate", today.day);
    saved().setInt("BonusStoreMonth", today.month);
    saved().setInt("BonusStoreYear", today.year);
}

// Clears only the marks of the seven days. The track, the total and the opened boxes carry on,
// since the later boxes need more presents than one cycle has.
void beginNewCycle() {
    saved().transaction([] {
        saved().setBool("isBonusReset", false);
        for (int day = 1; day <= lastDay; ++day) saved().setInt(claimedKey(day), 0);
    });
}

}  // namespace

void DailyBonusBoard::build() {
    // A finished cycle stays on view for the rest of its last day; without the check of the date,
    // reopening the board would clear the ticks at once.
    if (saved().getBool("isBonusReset") && !claimedToday()) beginNewCycle();

    Sprite* back = board_.addSprite("alert_daily_progressBar_1.png", {board_.centre().x, 455});
    track_ = back->addProgressBar("alert_daily_progressBar_2.png", Fill::fromLeft, back->centre());
    for (int day = 1; day <= lastDay; ++day) addDay(day);
    board_.addSprite(format("alert_daily_bonus_coin_%d.png", state().WorldNo), {405, 324});
    for (int box = 1; box <= static_cast<int>(gifts.size()); ++box) addGiftBox(box);
    // Needs the track and all boxes, so it comes after the loops above.
    showTrack();

    const Point button{board_.centre().x, 71};
    claimButton_ = alert_.addButton("alert_daily_bonus_button1.png", button, [this] { claim(); });
    doneButton_ = alert_.addButton("alert_daily_bonus_button2.png", button, [this] { alert_.remove(); });
    // Needs the tiles of all days and both buttons, because it changes their look.
    offerNextDay();
}

void DailyBonusBoard::addDay(int number) {
    Day& day = days_.at(number - 1);
    day.tile = board_.addSprite("alert_daily_bonus_day1_1.png", {dayX.at(number - 1), 324});
    const float middle = day.tile->centre().x - (number == lastDay ? 0 : 6);
    day.title = day.tile->addLabel(format("Day %d", number), brownText(25), {middle, 142});
    day.amount = day.tile->addLabel(format("X %d", presents.at(number - 1).amount), brownText(25), {middle, 25});
    day.tick = board_.addSprite("alert_daily_right_sign.png", {dayX.at(number - 1) - 10, 266}, 2);
    showDay(number, claimed(number) ? DayLook::Claimed : DayLook::Waiting);
}

void DailyBonusBoard::showDay(int number, DayLook look) {
    Day& day = days_.at(number - 1);
    // The first and the last day have pictures of their own; days 2 to 6 share one family. The
    // number of the look completes the file name, so the order of DayLook has to match the files.
    const int family = number == 1 ? 1 : number == lastDay ? 3 : 2;
    day.tile->setPicture(format("alert_daily_bonus_day%d_%d.png", family, static_cast<int>(look)));
    day.amount->visible = look != DayLook::Claimed;
    day.tick->visible = look == DayLook::Claimed;
    const Colour green{34, 126, 0};
    // The size of 0 doesn't matter, as only the colour of the style is used.
    day.title->style.colour = day.amount->style.colour = look == DayLook::Claimed   ? green
                                                         : look == DayLook::Offered ? purpleText(0).colour
                                                                                    : brownText(0).colour;
}

// Offers the first day without a mark. With days 1 to 3 claimed, that is day 4; if day 3 was
// claimed today, tile 4 is highlighted all the same, but the button only closes the board. After
// day 7, BonusDay is 0 and no tile is highlighted.
void DailyBonusBoard::offerNextDay() {
    BonusDay = 1;
    while (BonusDay <= lastDay && claimed(BonusDay)) ++BonusDay;
    if (BonusDay > lastDay) BonusDay = 0;
    if (BonusDay > 0) showDay(BonusDay, DayLook::Offered);
    claimButton_->visible = BonusDay > 0 && !claimedToday();
    doneButton_->visible = !claimButton_->visible;
}

// Needs a BonusDay from 1 to 7, which holds because the claim button is visible only then. It is
// hidden afterwards, which also disables it, so the present can't be claimed twice.
void DailyBonusBoard::claim() {
    const Reward& present = presents.at(BonusDay - 1);
    // The marks of the claim and the present itself belong to one transaction.
    saved().transaction([&] {
        saveClaim();
        present.give();
    });
    audio().play("congratulations_1.mp3");
    showDay(BonusDay, DayLook::Claimed);
    claimButton_->visible = false;
    doneButton_->visible = true;
    closeNotes();
    showTrack();
    if (present.kind == Reward::Kind::Coins)
        sparkle(format("coin_particle_%d.png", state().WorldNo), onScreen(490, 735));
    // Day 7 gives coins but sparkles at both places.
    if (present.kind == Reward::Kind::Diamonds || BonusDay == lastDay)
        sparkle("diamond_particle.png", onScreen(656, 735));
}

void DailyBonusBoard::saveClaim() {
    saved().setInt(claimedKey(BonusDay), 1);
    saved().addInt("GiftBonusCount", 1);
    // The track stops at 30, while the total in GiftBonusCount goes on counting.
    saved().setInt("DailyPogressValue", std::min(trackLength() + 1, longestTrack));
    if (BonusDay == lastDay) saved().setBool("isBonusReset", true);
    saveDateOfClaim();
}

void DailyBonusBoard::sparkle(const std::string& picture, Point at) {
    Particles* stars = alert_.addParticles("finish1.plist", at, 50);
    stars->scale = screenScale();
    stars->setPicture(picture);
}

void DailyBonusBoard::addGiftBox(int number) {
    const float x = gifts.at(number - 1).x;
    GiftBox& box = boxes_.at(number - 1);
    box.opened = saved().getInt(openedKey(number)) > 0;
    // Picture 5 is the open box, whatever its number.
    box.picture = board_.addSprite(format("alert_daily_gift_box%d.png", box.opened ? 5 : number), {x, 455});
    box.note = board_.addSprite(format("alert_daily_note%d.png", number), {number == 1 ? 224 : x, 382}, 5);
    box.note->scale = 0;
    TextStyle style = purpleText(17);
    style.width = 190;
    box.noteText = box.note->addLabel("", style, {box.note->centre().x, 95});
}

void DailyBonusBoard::showTrack() {
    // Each present is worth 3 percent: 10 presents fill 30 percent, and the longest track of 30
    // fills 90.
    track_->setPercentage(static_cast<float>(3 * trackLength()));
    for (std::size_t i = 0; i < gifts.size(); ++i) {
        // Box 2 needs 15 presents, so with a total of 9 its note says 6. The text of a box within
        // reach is never popped up, because a tap opens that box instead.
        const int missing = gifts.at(i).presents - saved().getCount("GiftBonusCount");
        boxes_.at(i).noteText->text = format("Play %d more days to get this reward!", missing);
        Sprite* box = boxes_.at(i).picture;
        // A box that already pulses is busy; claim() calls this function again and mustn't start a
        // second animation on it.
        if (missing > 0 || boxes_.at(i).opened || box->busy()) continue;
        box->run(forever(sequence(wait(0.5f), scaleTo(0.2f, 1.2f), scaleTo(0.2f, 1))));  // it waits for a tap
    }
}

void DailyBonusBoard::closeNotes() {
    for (const GiftBox& box : boxes_) box.note->run(scaleTo(0.1f, 0));
}

void DailyBonusBoard::tap(Point at) {
    closeNotes();
    for (int number = 1; number <= static_cast<int>(gifts.size()); ++number) {
        const GiftBox& box = boxes_.at(number - 1);
        // Opened boxes don't react, but the tap has still closed the notes.
        if (box.opened || !box.picture->hit(at)) continue;
        if (saved().getCount("GiftBonusCount") >= gifts.at(number - 1).presents) {
            BoxOpenAction(number);
        } else {
            // The wait lasts as long as closeNotes() needs to shrink this same note, so the two
            // animations don't overlap.
            box.note->run(sequence(wait(0.1f), scaleTo(0.2f, 1)));
        }
        return;
    }
}

// The box counts as opened at once, so another tap can't start a second show. The saved mark is
// written only by the callback given to RewardShow.
void DailyBonusBoard::BoxOpenAction(int number) {
    boxes_.at(number - 1).opened = true;
    Sprite* box = boxes_.at(number - 1).picture;
    box->stopActions();
    // The pulsing may have been stopped at any scale between 1 and 1.2.
    box->scale = 1;
    box->setPicture("alert_daily_gift_box5.png");
    const auto given = [number] { saved().setInt(openedKey(number), 1); };
    alert_.add(std::make_unique<RewardShow>(gifts.at(number - 1).rewards, given), RewardShow::zOrder);
}

}  // namespace game
