// Names, web addresses and ad identifiers of the game's publisher. Set them before the launch.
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
    std::string webHost;     // holds the archives of worlds 2 and 3: "https://example.org/"
    std::string webService;  // lists the publisher's other games; empty: no requests are made
};

std::string addressAt(const std::string& host, const std::string& path);  // joins them with one slash

Publisher& publisher();

}  // namespace game
