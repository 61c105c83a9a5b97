// Where the restaurant's dish is made: a base from its tray onto a plate, something raw into a cooker, cooked onto the
// plate, toppings on it, and a tap on the plate serves it. What is forgotten burns; what nobody wants can be thrown
// away.
#pragma once

#include <vector>

#include "kitchens/cooker.h"
#include "kitchens/dustbin.h"
#include "kitchens/station.h"

namespace game {

struct Plate {
    Skeleton* figure;
    Food food = Nothing;
};

struct Tray {
    const ToppingTray* record;
    Sprite* figure;
};

class DishLine : public Station {
public:
    explicit DishLine(Kitchen& kitchen);

    std::vector<TapTarget> tapTargets() override;
    void hold(bool held) override;

    // What there is to tap.
    Skeleton* RawTray() const { return RawTray_; }
    Skeleton* BaseTray() const { return BaseTray_; }  // null where dishes have no base
    const std::vector<Cooker>& cookers() const { return cookers_; }
    const std::vector<Plate>& plates() const { return plates_; }
    const std::vector<Tray>& toppings() const { return toppings_; }  // those that are open

protected:
    // The steps that a restaurant can take another way.
    virtual void takeRaw();                           // where the raw food goes
    virtual bool FoodAction(Plate& plate, Point at);  // what a plate is tapped for; whether that empties it
    virtual bool takeOut(Cooker& cooker, Point at);   // where cooked food goes; false when it stays
    virtual std::string burntPicture(Food food) const;
    virtual bool cookingIsHeard() const;  // once it is, after something has been taken out

    Cooker* freeCooker();
    Plate* firstPlate(Food food);  // that holds exactly this
    void cook(Cooker& cooker, Food food);
    void fill(Plate& plate, Food food);
    bool isSecondTap(const Node* figure);  // of a double tap, which throws away what nobody has ordered
    void DustbinAction(Food food, Point at);

private:
    void addPlates();
    void addCookers();
    void addToppings();

    void tapRawTray();
    void tapBaseTray();
    void tapCooker(Cooker& cooker, Point at);
    void tapTopping(const Tray& tray);
    void tapPlate(Plate& plate, Point at);

    void startFrySound();
    void FrySoundCheck();

    Dustbin Dustbin_;
    Sprite* PlateBoard_;
    Sprite* CookerBoard_;
    Skeleton* RawTray_;
    Skeleton* BaseTray_ = nullptr;
    std::vector<Cooker> cookers_;
    std::vector<Plate> plates_;
    std::vector<Tray> toppings_;
    const Node* LastTapped_ = nullptr;  // the plate or oven that a double tap may have begun on
    bool isFrySoundOn_ = false;
};

}  // namespace game
