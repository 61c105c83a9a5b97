// The glasses of a kitchen. A tap on a full one serves it; the subclasses refill it.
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
    const std::vector<Place>& places() const;  // of the glasses
    virtual void served(Glass& glass) = 0;

    std::vector<Glass> glasses_;
    bool isDrinkServedOnce_ = false;  // a full glass has been tapped in this stage

private:
    void GlasssAction(Glass& glass, Point at);
};

}  // namespace game
