// What differs from one publisher to the next: names, addresses and ad identifiers. The defaults are harmless.
#pragma once

#include <array>
#include <string>
#include <string_view>

namespace game {

inline constexpr std::string_view activityClassPath = "org/example/restaurant/AppActivity";

struct Publisher {
    std::string title = "Restaurant Rush";
    std::string AppActivityClassName{activityClassPath};
    std::string adApplicationId = "ad-application";
    std::array<std::string, 3> adUnitIds = {"ad-unit-1", "ad-unit-2", "ad-unit-3"};
    std::string storePage = "https://example.org/store/game";
    std::string developerPage = "https://example.org/store/developer";
    std::string privacyPage = "https://example.org/privacy";
    std::array<std::string, 3> socialPages = {"https://example.org/social/1", "https://example.org/social/2",
                                              "https://example.org/social/3"};
    std::string webHost;     // the archives of worlds 2 and 3 lie at its root: "https://example.org/"
    std::string webService;  // tells of the maker's other games; nobody is asked while it is empty
};

std::string addressAt(const std::string& host, const std::string& path);  // with one slash between them

Publisher& publisher();

}  // namespace game
