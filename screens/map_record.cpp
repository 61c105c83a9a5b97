#include "screens/map_record.h"

#include "core/restaurant.h"
#include "engine/pictures.h"
#include "engine/text_format.h"
#include "screens/map_decorations.h"

namespace game {

// Each restaurant's row: its house, the area to tap, the dish on the roof, the "open" sign and a butterfly. To move a
// restaurant, move all but the dish by the same distance: the dish is placed on the house and moves with it.
const MapRecord& mapRecord(int world) {
    static const std::array<MapRecord, 3> records = {
        {{.world = 1,
          .restaurants = {{{{605, 398}, {615, 440}, {334, 299}, {878, 354}, {275, 550}},
                           {{1688, 306}, {1740, 386}, {358, 340}, {1986, 253}, {1280, 250}},
                           {{2603, 342}, {2573, 410}, {303, 321}, {2868, 290}, {3050, 400}},
                           {{3412, 281}, {3432, 330}, {293, 344}, {3692, 231}, {4195, 316}},
                           {{4336, 369}, {4370, 430}, {378, 340}, {4616, 319}, {4551, 315}}}},
          .decorations = {addSeaWaves, addHarbourRoad, addRoundTripCar, addFountain}},
         {.world = 2,
          .restaurants = {{{{612, 360}, {655, 410}, {380, 258}, {261, 354}, {654, 235}},
                           {{1572, 385}, {1550, 430}, {290, 310}, {1310, 266}, {1413, 278}},
                           {{2434, 350}, {2390, 440}, {290, 321}, {2242, 245}, {2393, 214}},
                           {{3355, 355}, {3375, 400}, {360, 244}, {3008, 302}, {3293, 186}},
                           {{4600, 350}, {4640, 400}, {365, 240}, {4320, 300}, {4596, 200}}}},
          .decorations = {}},
         {.world = 3,
          .restaurants = {{{{390, 329}, {370, 389}, {380, 310}, {714, 277}, {654, 235}},
                           {{1477, 430}, {1470, 510}, {310, 300}, {1822, 385}, {1413, 278}},
                           {{2356, 315}, {2356, 385}, {400, 321}, {2709, 255}, {2393, 214}},
                           {{3242, 360}, {3252, 400}, {380, 340}, {3212, 82}, {3293, 186}},
                           {{4150, 320}, {4180, 400}, {420, 340}, {4468, 238}, {4231, 100}}}},
          .decorations = {addTrain, addMountainCar}}}};
    return records.at(world - 1);
}

Skeleton* addRoofFood(Node* house, int world, int restaurant, Point at) {
    const std::string worldPrefix = world == 1 ? "" : format("wa%d_", world);
    const std::string& dish = game::restaurant((world - 1) * 5 + restaurant).picturePrefix;
    Skeleton* food = house->addSkeleton(worldPrefix + format("food_%d_ani", restaurant), at);
    food->play(format("wa%d_%s_ani", world, dish), true);
    return food;
}

}  // namespace game
