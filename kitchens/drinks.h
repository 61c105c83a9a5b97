// The glasses that stand ready for the guests, and what all ways of filling them have in common: a full one is served
// by a tap.
#pragma once

#include <vector>

#include "kitchens/looks.h"
#include "kitchens/station.h"

namespace game {

struct Glass {
    Skeleton* figure;
    Place place;
    Filling state = Filling::Empty;
};

class Drinks : public Station {
public:
    using Station::Station;
    std::vector<TapTarget> tapTargets() final;
    const std::vector<Glass>& glasses() const { return glasses_; }

protected:
    const std::vector<Place>& places() const;  // one for each glass
    virtual void served(Glass& glass) = 0;

    std::vector<Glass> glasses_;
    bool isDrinkServedOnce_ = false;  // at least tapped

private:
    void GlasssAction(Glass& glass, Point at);
};

}  // namespace game
