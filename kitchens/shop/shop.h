// The kitchenware shop of a restaurant. It sells upgrades that make the kitchen faster or its dishes more expensive.
// The level screen, the start board and the failed board open it.
#pragma once

#include <functional>
#include <memory>
#include <vector>

#include "engine/layer.h"
#include "kitchens/shop/boards.h"
#include "kitchens/shop/stock.h"

namespace game {

class KitchenwareShop final : public Layer {
public:
    explicit KitchenwareShop(const ShopCatalogue& catalogue);
    static std::unique_ptr<Scene> createScene(const ShopCatalogue& catalogue);

    bool onTouchesBegan(Point at) override;
    bool onKeyReleased() override;

private:
    struct Shelf {
        const ShopItem* item;
        Sprite* picture = nullptr;
        Sprite* badge = nullptr;
        Sprite* box = nullptr;  // null if the item is never locked
        Label* price = nullptr;
    };

    void addSprites();
    void addHeader();
    void addShelf(const ShopItem& item, Node* shelves);
    void openLocks();
    void playReveal(const Shelf& shelf);
    void ShowRecommended();
    void showMoney();

    void tapShelves(Point at);
    void openUpgradeBoard(const Shelf& shelf);
    void openBoard(std::unique_ptr<ShopBoard> board, std::function<void()> onUpgrade = nullptr);
    void closeBoard();
    void press(Node* button, std::function<void()> then);
    void UpgradeAction(const Shelf& shelf);
    void showUpgrade(const Shelf& shelf);
    void ignoreTapsFor(float seconds) { run(wait(seconds)); }  // the shop ignores taps while an action runs on it

    Stock stock_;
    std::vector<Shelf> shelves_;
    Sprite* backButton_ = nullptr;
    Sprite* dimmer_ = nullptr;
    Sprite* pointer_ = nullptr;
    Label* coins_ = nullptr;
    Label* diamonds_ = nullptr;
    ShopBoard* board_ = nullptr;  // the open board, or null
    std::function<void()> onUpgrade_;
};

}  // namespace game
