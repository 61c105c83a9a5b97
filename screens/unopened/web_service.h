// Downloads lists of the publisher's other games from the web service. Each pop-up has its own object; after the pop-up
// has closed, answers to its requests are ignored.
#pragma once

#include <cstdint>
#include <functional>
#include <memory>
#include <string>
#include <vector>

#include "core/game_state.h"

namespace game {

inline constexpr std::size_t maxWebEntries = 16;  // further entries of a document are ignored

// Describes a JSON document: its name, the file in which it is kept, and the names of its members.
struct WebList {
    std::string document;
    std::string file;  // in the writable folder
    std::string entries;
    std::string picture;    // contains the address of an entry's picture
    std::string name = {};  // if empty, the entries have no names
};

class WebService {
public:
    static bool reachable();  // whether a web service is set and there is a connection

    // Calls `then` with an empty list if the download fails.
    void fetchEntries(const WebList& list, std::function<void(const std::vector<WebEntry>&)> then);
    void fetchPicture(const std::string& address, const std::string& toFile, std::function<void(bool arrived)> then);

private:
    void fetch(const std::string& address, const std::string& toFile, std::uint64_t largest,
               std::function<void(bool arrived)> then);

    std::shared_ptr<int> asker_ = std::make_shared<int>();
};

}  // namespace game
