#include "engine/saved_values.h"

#include <gtest/gtest.h>
#include <sys/wait.h>
#include <unistd.h>

#include <csignal>
#include <limits>
#include <stdexcept>

#include "engine/files.h"
#include "tests/engine/own_folder.h"

namespace engine {
namespace {

// Runs in a process of its own that is killed in the middle of its work.
template <class Work>
void runAndKill(Work work) {
    const pid_t child = fork();
    if (child == 0) {
        work();
        raise(SIGKILL);
    }
    int status = 0;
    waitpid(child, &status, 0);
    ASSERT_TRUE(WIFSIGNALED(status));
}

TEST(SavedValues, SurviveAKilledProcessButNotHalfAGroup) {
    const OwnFolder folder;
    const std::string file = folder.path + "values";
    runAndKill([&] {
        SavedValues values;
        values.open(file);
        values.setInt("TotalDiamond", 7);
        values.setInt("TotalDiamond", -12);
        values.setBool("isBgSound", true);
        values.together([&] {
            values.setInt("TotalDiamond", 500);
            raise(SIGKILL);
        });
    });

    SavedValues values;
    values.open(file);
    EXPECT_EQ(values.getInt("TotalDiamond"), -12);
    EXPECT_TRUE(values.getBool("isBgSound"));
    EXPECT_FALSE(values.getBool("never written"));
    EXPECT_EQ(values.getInt("never written"), 0);
}

TEST(SavedValues, AGroupThatBreaksOffLeavesNoTrace) {
    const OwnFolder folder;
    const std::string file = folder.path + "values";
    SavedValues values;
    values.open(file);
    values.setInt("coins", 100);
    values.together([&] {
        values.setInt("coins", 80);
        try {
            values.together([&] {
                values.setInt("coins", 0);
                values.setInt("coins", 1);
                values.setBool("bought", true);
                throw std::runtime_error("inner");
            });
        } catch (const std::runtime_error&) {
        }
        EXPECT_EQ(values.getInt("coins"), 80);
        EXPECT_FALSE(values.getBool("bought"));
        values.together([&] { values.setInt("plates", 2); });
    });
    EXPECT_THROW(values.together([&] {
        values.together([&] { values.setInt("plates", 3); });
        throw std::runtime_error("outer");
    }),
                 std::runtime_error);

    for (int reopened = 0; reopened < 2; ++reopened) {
        EXPECT_EQ(values.getInt("coins"), 80);
        EXPECT_EQ(values.getInt("plates"), 2);
        EXPECT_FALSE(values.getBool("bought"));
        values.open(file);
    }
}

TEST(SavedValues, NumbersStayWithinTheirRange) {
    SavedValues values;
    values.setInt("plates", 40);
    EXPECT_EQ(values.getIntWithin("plates", 2, 4), 4);
    EXPECT_EQ(values.getIntWithin("never written", 2, 4), 2);
    EXPECT_EQ(values.getInt("plates"), 40) << "reading changes nothing";

    EXPECT_EQ(values.addInt("plates", -50), -10);
    values.setInt("coins", std::numeric_limits<int>::max() - 1);
    EXPECT_EQ(values.addInt("coins", 100), std::numeric_limits<int>::max());
}

TEST(SavedValues, ADamagedFileIsPutAsideAndPlayGoesOn) {
    const OwnFolder folder;
    const std::string file = folder.path + "values";
    const std::string damaged(5000, '?');
    writeFile(file, damaged);
    SavedValues values;
    for (int reopened = 0; reopened < 2; ++reopened) {
        values.open(file);
        EXPECT_EQ(values.getInt("coins"), reopened);
        values.setInt("coins", 1);
    }
    EXPECT_EQ(readFile(file + ".damaged"), damaged);
}

}  // namespace
}  // namespace engine
