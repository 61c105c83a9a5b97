// The stations for the restaurant's main dish: the trays, cookers, plates, toppings and the bin. A base goes onto a
// plate, raw food into a cooker, cooked food onto the plate, toppings on top; a tap on the plate serves the dish, and a
// double tap throws it away if nobody has ordered it.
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

    Skeleton* RawTray() const { return RawTray_; }
    Skeleton* BaseTray() const { return BaseTray_; }  // null if the dishes have no base
    const std::vector<Cooker>& cookers() const { return cookers_; }
    const std::vector<Plate>& plates() const { return plates_; }
    const std::vector<Tray>& toppings() const { return toppings_; }  // only the unlocked ones

protected:
    // The steps in which restaurants differ.
    virtual void takeRaw();                           // answers a tap on the raw tray
    virtual bool FoodAction(Plate& plate, Point at);  // answers a tap on a full plate; true if the plate is empty now
    virtual bool takeOut(Cooker& cooker, Point at);   // takes out cooked food; false if it stays in
    virtual std::string burntPicture(Food food) const;
    virtual bool cookingIsHeard() const;  // whether the cooking sound goes on after something was taken out

    Cooker* freeCooker();
    Plate* firstPlate(Food food);  // the first plate with exactly this food, or null
    void cook(Cooker& cooker, Food food);
    void fill(Plate& plate, Food food);
    bool isSecondTap(const Node* figure);  // whether this tap completes a double tap
    void DustbinAction(Food food, Point at);

private:
    void addPlates();
    void addCookers();
    void addToppings();

    void tapRawTray();
    void tapBaseTray();
    void tapCooker(Cooker& cooker, Point at);
    void clearBurntFood(Cooker& cooker);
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
    const Node* LastTapped_ = nullptr;  // the figure that was tapped in the last 0.3 seconds, or null
    bool isFrySoundOn_ = false;
};

}  // namespace game
