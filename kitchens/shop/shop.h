// The kitchenware shop: shelves of things that make a restaurant's kitchen faster or its dishes dearer. Opened from the
// level screen and from the boards before and after a stage; each restaurant brings its own catalogue.
#pragma once

#include <functional>
#include <memory>
#include <vector>

#include "engine/layer.h"
#include "kitchens/shop/boards.h"
#include "kitchens/shop/stock.h"

namespace game {

class KitchenwareShop final : public engine::Layer {
public:
    explicit KitchenwareShop(const ShopCatalogue& catalogue);
    static std::unique_ptr<engine::Scene> createScene(const ShopCatalogue& catalogue);

    bool onTouchesBegan(engine::Point at) override;
    bool onKeyReleased() override;

private:
    struct Shelf {
        const ShopItem* item;
        engine::Sprite* picture;
        engine::Sprite* badge;
        engine::Sprite* box;  // none for what is always open
        engine::Label* price;
    };

    void addSprites();
    void addHeader();
    void addShelf(const ShopItem& item, engine::Node* shelves);
    void openLocks();
    void playReveal(const Shelf& shelf);
    void ShowRecommended();
    void showMoney();
    void checkSchedule();

    void tapShelves(engine::Point at);
    void openUpgradeBoard(const Shelf& shelf);
    void openBoard(std::unique_ptr<ShopBoard> board, std::function<void()> onUpgrade = nullptr);
    void closeBoard();
    void press(engine::Node* button, std::function<void()> then);
    void UpgradeAction(const Shelf& shelf);
    void showUpgrade(const Shelf& shelf);
    void quietFor(float seconds) { run(engine::wait(seconds)); }  // a busy shop takes no taps

    Stock stock_;
    std::vector<Shelf> shelves_;
    engine::Sprite* backButton_ = nullptr;
    engine::Sprite* dimmer_ = nullptr;
    engine::Sprite* pointer_ = nullptr;
    engine::Label* coins_ = nullptr;
    engine::Label* diamonds_ = nullptr;
    ShopBoard* board_ = nullptr;  // the one that is open
    std::function<void()> onUpgrade_;
};

}  // namespace game
