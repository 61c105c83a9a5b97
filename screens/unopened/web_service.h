// Asks the maker's web service what else there is to play. Each pop-up has one of its own: what arrives after the
// pop-up has gone is dropped, while all other downloads go on.
#pragma once

#include <cstdint>
#include <functional>
#include <memory>
#include <string>
#include <vector>

#include "core/game_state.h"

namespace game {

inline constexpr std::size_t mostWebEntries = 16;  // of a document; the others are left out

// A document, where it is kept, and the names of the members that count.
struct WebList {
    std::string document;
    std::string file;  // in the writable folder
    std::string entries;
    std::string picture;    // the address of an entry's picture
    std::string name = {};  // empty: they have none
};

class WebService {
public:
    static bool reachable();  // there is a service, and a connection

    void fetchEntries(const WebList& list, std::function<void(const std::vector<WebEntry>&)> then);  // none: it failed
    void fetchPicture(const std::string& address, const std::string& toFile, std::function<void(bool arrived)> then);

private:
    void fetch(const std::string& address, const std::string& toFile, std::uint64_t largest,
               std::function<void(bool arrived)> then);

    std::shared_ptr<int> asker_ = std::make_shared<int>();
};

}  // namespace game
