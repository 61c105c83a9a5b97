/*
 * Runs the shop's screen: shelves with goods, one board at a time above them, and the purchase. A
 * tap goes to the shelves while no board is open, and otherwise to the buttons of the board, whose
 * upgrade handler is kept in onUpgrade_. Stock decides what is locked, affordable or bought, and
 * this layer shows the result. Steps that follow each other are chained as actions on the layer,
 * which also makes it busy, so taps can't come in between. Callbacks refer to entries of shelves_,
 * so that list must not change after it has been filled.
 */
#include "kitchens/shop/shop.h"

#include "core/game_state.h"
#include "core/music.h"
#include "core/screens.h"
#include "engine/audio.h"
#include "engine/text_format.h"
#include "popups/board_parts.h"
#include "popups/ring_alert_extra.h"

namespace game {
namespace {

Action nudge() { return sequence(scaleTo(0.1f, 0.9f), scaleTo(0.1f, 1)); }

}  // namespace

std::unique_ptr<Scene> KitchenwareShop::createScene(const ShopCatalogue& catalogue) {
    return Scene::with(std::make_unique<KitchenwareShop>(catalogue));
}

KitchenwareShop::KitchenwareShop(const ShopCatalogue& catalogue) : stock_(catalogue) {
    applyMusicSetting();  // the failed board opens the shop from a kitchen, where the music is muted
    stock_.giveSideMachine();
    addSprites();
    ignoreTapsFor(0.5f);
    everyFrame("checkSchedule", [this] { followRingAlertExtra(this); });
}

// The order matters: openLocks and ShowRecommended go through the shelves made before them, and
// showMoney needs the labels from addHeader and addShelf.
void KitchenwareShop::addSprites() {
    addSprite("upgrade_bg.png", onScreen(512, 384))->scale = screenScale();
    addHeader();

    Sprite* content = addSprite("upgrade_bg1.png", onScreen(512, 384));
    content->scale = state().minscale;
    for (const ShopItem& item : stock_.items()) addShelf(item, content);
    openLocks();
    ShowRecommended();
    backButton_ = addSprite("BT_back.png", onScreen(958, 712));
    backButton_->scale = state().minscale;

    dimmer_ = addDimmer(this, 150);
    dimmer_->visible = false;

    pointer_ = addSprite(format("world_%d_indication.png", state().WorldNo), onScreen(512, 384), 3);
    pointer_->scale = state().minscale;  // the shelves have the same scale
    pointer_->visible = stock_.pointsAtDrinkMachine();
    showMoney();
}

void KitchenwareShop::addHeader() {
    Sprite* header = addSprite("selection_header_board.png", onScreen(526, 739));
    header->scale = state().minscale;
    header->addSprite(format("header_board_coin_%d.png", state().WorldNo), {47, 38});
    coins_ = header->addLabel("", brownText(30), {132, 38});
    diamonds_ = header->addLabel("", brownText(30), {362, 38});
}

void KitchenwareShop::addShelf(const ShopItem& item, Node* shelves) {
    // Keeps a pointer to the item in the catalogue, which therefore has to outlive the shop.
    Shelf shelf{&item};
    if (item.lock) {
        shelf.box = shelves->addSprite("upgrade_box.png", item.box);
        shelf.box->scale = 0.85f;
        shelf.box->addLabel(format("Level %d", stock_.lockLevel(item)), {.size = 30}, {shelf.box->centre().x, 28});
    }
    shelf.picture = shelves->addSprite(stock_.picture(item), item.place);
    shelf.price = shelf.picture->addLabel("", brownText(24), {shelf.picture->centre().x + 12, 24});

    shelf.badge = shelf.picture->addSprite("upgrade_recommended_1.png", item.badge);
    shelf.badge->visible = false;
    std::vector<std::string> blinking;
    for (int i = 1; i <= 6; ++i) blinking.push_back(format("upgrade_recommended_%d.png", i));
    shelf.badge->run(framesForever(blinking, 0.2f));
    // Runs at the same time as the blinking: the badge changes its picture every 0.2 seconds while
    // it swings slowly between -5 and 5 degrees.
    shelf.badge->run(forever(sequence(rotateTo(3, -5), rotateTo(3, 5))));
    shelves_.push_back(shelf);
}

// Hides the goods that are still locked and plays the opening of a lock the first time the player
// sees it open. On later visits the box is simply hidden.
void KitchenwareShop::openLocks() {
    int lastRevealed = 0;
    for (const Shelf& shelf : shelves_) {
        if (!shelf.box) continue;
        const int lock = shelf.item->lock;
        if (stock_.locked(*shelf.item)) {
            // The box stays visible and takes the taps instead of the picture.
            shelf.picture->visible = false;
        } else if (lock == lastRevealed || stock_.reveal(lock)) {
            lastRevealed = lock;
            playReveal(shelf);
        } else {
            shelf.box->visible = false;
        }
    }
}

void KitchenwareShop::playReveal(const Shelf& shelf) {
    shelf.box->globalZ = 1;
    shelf.box->run(sequence(wait(0.6f), moveTo(0.5f, {shelf.item->box.x, 1500}), hide()));
    shelf.picture->visible = false;
    // Uses the same delay as the box, so the item appears when the box starts to rise.
    shelf.picture->run(sequence(wait(0.6f), show(), nudge()));
}

void KitchenwareShop::ShowRecommended() {
    for (const Shelf& shelf : shelves_) shelf.badge->visible = stock_.recommended(*shelf.item);
}

void KitchenwareShop::showMoney() {
    coins_->text = std::to_string(state().TotalCoin);
    diamonds_->text = std::to_string(state().TotalDiamond);
    for (const Shelf& shelf : shelves_) {
        const int price = stock_.price(*shelf.item);
        // At the top level the price is 0 and the label stays empty.
        shelf.price->text = price ? std::to_string(price) : "";
        // Green if the coins are enough, red if diamonds would be needed. A purchase can turn
        // other prices red, so all of them are updated.
        shelf.price->style.colour = paymentOf(price).inCoins ? Colour{46, 125, 50} : Colour{198, 40, 40};
    }
}

bool KitchenwareShop::onTouchesBegan(Point at) {
    if (busy()) return true;
    if (!board_) {
        tapShelves(at);
    } else if (board_->closeButton->hit(at)) {
        // Hidden here and not in closeBoard, because the dimmer stays on when the shortfall board
        // follows the upgrade board.
        dimmer_->visible = false;
        press(board_->closeButton, [this] { closeBoard(); });
    } else if (board_->upgradeButton && board_->upgradeButton->hit(at)) {
        // press gets its own copy of the handler, which stays valid when another board replaces
        // onUpgrade_.
        press(board_->upgradeButton, onUpgrade_);
    }
    return true;
}

void KitchenwareShop::tapShelves(Point at) {
    // While the hand points at the drink machine, the back button and the other goods don't react.
    const bool onlyDrinkMachine = stock_.pointsAtDrinkMachine();
    if (!onlyDrinkMachine && backButton_->hit(at)) return press(backButton_, [] { openScreen(screens().levels); });
    for (const Shelf& shelf : shelves_) {
        const ShopItem& item = *shelf.item;
        if (onlyDrinkMachine && item.kind != ShopItem::DrinkMachine) continue;
        if (stock_.locked(item)) {
            if (shelf.box->hit(at)) return openBoard(lockedBoard(stock_.lockLevel(item)));
        } else if (shelf.picture->hit(at)) {
            return stock_.atTop(item) ? openBoard(topLevelBoard(item)) : openUpgradeBoard(shelf);
        }
    }
}

// Buys at once if the coins are enough. Otherwise the upgrade board closes, and 0.4 seconds later
// the shortfall board asks whether to pay the rest in diamonds; its button then leads to the same
// UpgradeAction.
void KitchenwareShop::openUpgradeBoard(const Shelf& shelf) {
    openBoard(upgradeBoard(stock_, *shelf.item), [this, &shelf] {
        if (paymentOf(stock_.price(*shelf.item)).inCoins) return UpgradeAction(shelf);
        closeBoard();
        run(sequence(wait(0.4f), call([this, &shelf] {
                         openBoard(shortfallBoard(stock_, *shelf.item), [this, &shelf] { UpgradeAction(shelf); });
                     })));
    });
}

void KitchenwareShop::openBoard(std::unique_ptr<ShopBoard> board, std::function<void()> onUpgrade) {
    // A visible dimmer means that this board follows another one, whose button has already played
    // the sound.
    if (!dimmer_->visible) audio().play("button.mp3");
    dimmer_->visible = true;
    pointer_->visible = false;
    onUpgrade_ = std::move(onUpgrade);
    board_ = add(std::move(board));
    board_->position = onScreen(512, 384);
    board_->scale = 0;
    board_->run(bounceOpen());
    ignoreTapsFor(0.8f);
}

void KitchenwareShop::closeBoard() {
    // board_ is null from here on, while the sprite itself lives until its closing animation ends.
    ShopBoard* closing = std::exchange(board_, nullptr);
    closing->run(sequence(bounceShut(), call([closing] { closing->remove(); })));
    pointer_->visible = stock_.pointsAtDrinkMachine();
    ignoreTapsFor(0.4f);
}

void KitchenwareShop::press(Node* button, std::function<void()> then) {
    audio().play("button.mp3");
    button->run(sequence(squash(button->scale), call(std::move(then))));
    ignoreTapsFor(0.3f);
}

void KitchenwareShop::UpgradeAction(const Shelf& shelf) {
    // Must come before showMoney, which shows the reduced money and the price of the next upgrade.
    stock_.buy(*shelf.item);
    showMoney();
    shelf.badge->visible = false;
    closeBoard();
    // The shelf changes after the board has had 0.4 seconds to close. The last wait keeps the shop
    // busy a little longer.
    run(sequence(wait(0.4f), call([this, &shelf] { showUpgrade(shelf); }), wait(0.1f)));
}

void KitchenwareShop::showUpgrade(const Shelf& shelf) {
    dimmer_->visible = false;
    audio().play("upgrade_item.mp3");
    shelf.picture->addParticles("successParticles.plist", shelf.picture->centre())->globalZ = 1;
    shelf.picture->run(nudge());
    // The purchase has already raised the step, so this is the picture of the new level.
    shelf.picture->setPicture(stock_.picture(*shelf.item));
}

bool KitchenwareShop::onKeyReleased() {
    openRingAlertExtra(this, ExitAlert, ShopRingAlertExtraTag);
    return true;
}

}  // namespace game
