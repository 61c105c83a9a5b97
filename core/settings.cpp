#include "core/settings.h"

namespace game {

Settings& settings() {
    static Settings shared;
    return shared;
}

}  // namespace game
