// Keeps glasses ready for the guests: one run of the machine fills every glass that is missing.
#pragma once

#include <vector>

#include "kitchens/machine.h"
#include "kitchens/station.h"

namespace game {

struct Glass {
    Skeleton* figure;
    Place place;
    Filling state = Filling::Empty;
};

class DrinkMachine final : public Station {
public:
    explicit DrinkMachine(Kitchen& kitchen);

    void stageStarts() override { MakeJuice(); }
    void everyFrame() override;
    bool tap(Point at) override;
    void hold(bool held) override { machine_.hold(held); }

    const std::vector<Glass>& glasses() const { return glasses_; }

private:
    void GlasssAction(Glass& glass, Point at);
    void MakeJuice();
    void CheckGlassNo();

    Machine machine_;
    std::vector<Glass> glasses_;
    bool isDrinkServedOnce_ = false;  // only from then on served glasses are filled again
};

}  // namespace game
