// Saves a picture of the screen at the first failure of each test, and prints its path.
#include <gtest/gtest.h>

#include <algorithm>
#include <filesystem>
#include <iostream>
#include <utility>

#include "engine/director.h"
#include "engine/view.h"
#include "tests/harness/play.h"

namespace game {
namespace {

class FailedTest final : public testing::EmptyTestEventListener {
    void OnTestStart(const testing::TestInfo& test) override {
        name_ = std::string(test.test_suite_name()) + "." + test.name() + ".png";
        std::ranges::replace(name_, '/', '-');
    }

    void OnTestPartResult(const testing::TestPartResult& result) override {
        if (!result.failed() || name_.empty() || !director().scene()) return;
        const std::filesystem::path folder = std::filesystem::current_path() / "failed";
        std::filesystem::create_directories(folder);
        const std::string file = folder / std::exchange(name_, "");
        if (savePhoto(file)) std::cout << "Its screen: " << file << std::endl;
    }

    std::string name_;  // file name of the picture; empty after it was saved
};

[[maybe_unused]] const bool listens = [] {
    testing::UnitTest::GetInstance()->listeners().Append(new FailedTest);  // GoogleTest deletes it
    return true;
}();

}  // namespace
}  // namespace game
