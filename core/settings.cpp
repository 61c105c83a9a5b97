/*
 * Creates the one shared Settings object on the first call and returns the same object afterwards.
 */
#include "core/settings.h"

namespace game {

Settings& settings() {
    static Settings shared;
    return shared;
}

std::string addressAt(const std::string& host, const std::string& path) {
    return host + (host.ends_with('/') ? "" : "/") + path;
}

}  // namespace game
