/*
 * Creates the shared Publisher on first use and joins addresses: the host "a" or "a/" with the
 * path "b" gives "a/b".
 */
#include "core/publisher.h"

namespace game {

Publisher& publisher() {
    static Publisher shared;
    return shared;
}

std::string addressAt(const std::string& host, const std::string& path) {
    return host + (host.ends_with('/') ? "" : "/") + path;
}

}  // namespace game
