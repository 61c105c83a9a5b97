// The map of a world with its five restaurants. It is five screens wide and scrolls with the player's finger. A
// restaurant is open if the player has all 25 keys of the one before it. A tap on a house opens its level screen, or
// says how many keys are missing. W1_Selection to W3_Selection are the maps of the three worlds.
#pragma once

#include <array>
#include <string>

#include "core/game_state.h"
#include "engine/layer.h"
#include "engine/menu.h"
#include "screens/map_record.h"

namespace game {

class Selection_Header_Btn;

class WorldMap : public Layer {
public:
    explicit WorldMap(const MapRecord& record);
    bool onKeyReleased() override;

private:
    struct House {
        Sprite* picture = nullptr;
        bool open = false;
    };

    void addStrip();
    void addHouse(int restaurant);
    void addKeySign(int restaurant);
    Sprite* addWayIn(Node* on, const std::string& file, Point at, int restaurant);
    int keys(int restaurant) const;

    void checkSchedule();
    void visit(int restaurant);
    void celebrateOpening(int restaurant);

    const MapRecord& record_;
    Selection_Header_Btn* header_ = nullptr;
    ScrollView* view_ = nullptr;
    Sprite* strip_ = nullptr;      // the first background tile; the parent of everything on the map
    std::array<House, 6> houses_;  // 1..5
    bool allDoneShown_ = false;
};

class W1_Selection final : public WorldMap {
public:
    W1_Selection() : WorldMap(mapRecord(1)) {}
    static std::unique_ptr<Scene> createScene() { return Scene::with(std::make_unique<W1_Selection>()); }
};

class W2_Selection final : public WorldMap {
public:
    W2_Selection() : WorldMap(mapRecord(2)) {}
    static std::unique_ptr<Scene> createScene() { return Scene::with(std::make_unique<W2_Selection>()); }
};

class W3_Selection final : public WorldMap {
public:
    W3_Selection() : WorldMap(mapRecord(3)) {}
    static std::unique_ptr<Scene> createScene() { return Scene::with(std::make_unique<W3_Selection>()); }
};

}  // namespace game
