/*
 * Puts SavedValues through kills, exceptions, damaged or missing files, missing rights and failing
 * writes. Kills and lost rights are staged in forked children, so that the test process survives
 * and can open the same file afterwards to see what was kept. Many tests store one number under
 * 300 keys in a single transaction and read it back as one "game", so a mixture of two writes
 * shows up as -1. Tests that replace the global platform log in their own process put the default
 * back at the end.
 */
#include "engine/saved_values.h"

#include <gtest/gtest.h>
#include <linux/capability.h>
#include <sys/resource.h>
#include <sys/syscall.h>
#include <sys/wait.h>
#include <unistd.h>

#include <algorithm>
#include <csignal>
#include <filesystem>
#include <limits>
#include <stdexcept>

#include "engine/files.h"
#include "engine/platform.h"
#include "tests/engine/own_folder.h"

namespace engine {
namespace {

// Runs the work in a child process that is then killed.
template <class Work>
void runAndKill(Work work) {
    // SIGKILL can't be caught, so no destructor or exit handler runs in the child: what the parent
    // finds later had been handed to the system before the kill.
    const pid_t child = fork();
    if (child == 0) {
        work();
        raise(SIGKILL);
    }
    int status = 0;
    waitpid(child, &status, 0);
    // A child that left by exiting proves nothing about kills. The work may also raise the signal
    // itself, halfway through.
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
        values.setText("link", "0012");
        values.setText("emptied", "");
        // The child dies inside the group, so 500 must not be seen later; the last value written
        // outside it, -12, must.
        values.transaction([&] {
            values.setInt("TotalDiamond", 500);
            raise(SIGKILL);
        });
    });

    SavedValues values;
    values.open(file);
    EXPECT_EQ(values.getInt("TotalDiamond"), -12);
    EXPECT_TRUE(values.getBool("isBgSound"));
    EXPECT_EQ(values.getText("link"), "0012");
    EXPECT_FALSE(values.getBool("never written"));
    EXPECT_EQ(values.getInt("never written"), 0);
}

TEST(SavedValues, AGroupThatBreaksOffLeavesNoTrace) {
    const OwnFolder folder;
    const std::string file = folder.path + "values";
    SavedValues values;
    values.open(file);
    values.setInt("coins", 100);
    values.transaction([&] {
        values.setInt("coins", 80);
        try {
            // The inner group undoes both of its writes to "coins", back to 80 as the outer group
            // left it, not to 100 from before. The outer group goes on after the exception is
            // caught.
            values.transaction([&] {
                values.setInt("coins", 0);
                values.setInt("coins", 1);
                values.setBool("bought", true);
                throw std::runtime_error("inner");
            });
        } catch (const std::runtime_error&) {
        }
        EXPECT_EQ(values.getInt("coins"), 80);
        EXPECT_FALSE(values.getBool("bought"));
        values.transaction([&] { values.setInt("plates", 2); });
    });
    // The inner group ends well with 3, but it is part of the outer one, whose exception takes it
    // back to 2.
    EXPECT_THROW(values.transaction([&] {
        values.transaction([&] { values.setInt("plates", 3); });
        throw std::runtime_error("outer");
    }),
                 std::runtime_error);

    // The first round checks the values of the object that did the writing, the second what it
    // reads after opening the file again.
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
    // 40 is cut to 4. A missing number counts as 0 and is raised to 2.
    EXPECT_EQ(values.getIntWithin("plates", 2, 4), 4);
    EXPECT_EQ(values.getIntWithin("never written", 2, 4), 2);
    EXPECT_EQ(values.getInt("plates"), 40) << "reading changes nothing";

    EXPECT_EQ(values.addInt("plates", -50), -10);
    values.setInt("coins", std::numeric_limits<int>::max() - 1);
    // The sum would overflow an int, so it stops at the largest one.
    EXPECT_EQ(values.addInt("coins", 100), std::numeric_limits<int>::max());
}

constexpr int sector = 512;
// So many keys make the file longer than ten sectors, which the damage test requires.
constexpr int keys = 300;

std::string keyOf(int number) { return "LevelValue" + std::to_string(number); }

void writeGame(SavedValues& values, int value) {
    values.transaction([&] {
        for (int i = 0; i < keys; ++i) values.setInt(keyOf(i), value);
    });
}

// The common value of all keys, or -1 if they differ.
int gameIn(const SavedValues& values) {
    // Gives 0 if nothing is stored, because missing numbers read as 0.
    const int value = values.getInt(keyOf(0));
    for (int i = 0; i < keys; ++i)
        if (values.getInt(keyOf(i)) != value) return -1;
    return value;
}

TEST(SavedValues, DamageCostsTheLastSessionAtMost) {
    platform().log = [](const std::string&) {};
    const OwnFolder folder;
    const std::string file = folder.path + "values";
    SavedValues values;
    // After two sessions the file holds game 2, while its copy is one session behind with game 1.
    for (const int session : {1, 2}) {
        values.open(file);
        writeGame(values, session);
        values.close();
    }
    const std::string whole = *readFile(file);
    const std::string copy = *readFile(file + ".copy");
    ASSERT_GT(whole.size(), 10 * sector);
    std::vector<std::string> allDamaged;
    // One variant for each sector of the file, with that sector overwritten by zeros.
    for (std::size_t at = 0; at < whole.size(); at += sector)
        allDamaged.push_back(std::string(whole).replace(at, sector, sector, '\0'));
    constexpr std::size_t fileFormat = 18, schemaFormat = 47;
    // These variants differ in a single byte, which flips two bits: the "k" of "key TEXT" becomes
    // ")". If a text were not found, at() would throw instead of leaving the variant undamaged.
    for (const std::size_t at : {fileFormat, schemaFormat, whole.find("key TEXT"), whole.find("value INTEGER")}) {
        allDamaged.push_back(whole);
        allDamaged.back().at(at) ^= 0x42;
    }
    int taken = 0;
    for (const std::string& damaged : allDamaged) {
        // Names the offset of the first damaged byte when a check fails.
        SCOPED_TRACE(std::ranges::mismatch(damaged, whole).in1 - damaged.begin());
        writeFile(file, damaged);
        // The previous round wrote to both files, so both are put back before the next opening.
        writeFile(file + ".copy", copy);
        values.open(file);
        const int game = gameIn(values);
        EXPECT_TRUE(game == 1 || game == 2) << game;
        if (game == 1) {
            // Game 1 can only come from the copy. The damaged file must then be kept byte for byte
            // under a number that counts on from round to round: ".damaged1", ".damaged2" and so
            // on.
            EXPECT_EQ(readFile(file + ".damaged" + std::to_string(++taken)), damaged);
        }
        // After a recovery, saving has to work again, also across another opening.
        values.setInt(keyOf(0), 3);
        values.open(file);
        EXPECT_EQ(values.getInt(keyOf(0)), 3);
        EXPECT_TRUE(values.canSave());
        values.close();
    }
    // Makes sure that the copy was really needed for many variants; otherwise the checks above
    // would pass without trying it.
    EXPECT_GT(taken, 10);
    platform() = Platform();
}

TEST(SavedValues, TheCopyStandsInForAFileThatIsGoneOrCutToNothing) {
    platform().log = [](const std::string&) {};
    const OwnFolder folder;
    const std::string file = folder.path + "values";
    runAndKill([&] {  // as a phone kills apps in the background
        SavedValues values;
        values.open(file);
        writeGame(values, 7);
        // The child never closes the values, so the copy must come from this call.
        values.backUp();
    });
    SavedValues values;
    removeFile(file);
    values.open(file);
    EXPECT_EQ(gameIn(values), 7);
    values.close();
    writeFile(file, "");
    values.open(file);
    EXPECT_EQ(gameIn(values), 7);
    platform() = Platform();
}

TEST(SavedValues, AWindowInTheBackgroundLeavesAloneWhatAnotherHasWon) {
    const OwnFolder folder;
    SavedValues one, other;
    one.open(folder.path + "values");
    other.open(folder.path + "values");
    one.setInt("star", 1);
    // This object was opened before "star" was set, so its backup must not put an older state in
    // the place of the newer one.
    other.backUp();
    other.open(folder.path + "values");
    EXPECT_EQ(other.getInt("star"), 1);
}

// Runs the work in a child process without root rights, which would allow it to write everywhere.
template <class Work>
int asPlainUser(Work work) {
    // Only the child gives up its rights, so the parent can go on changing permissions. The result
    // travels as an exit status and has to fit into 0 to 255; 100 means that the rights could not
    // be dropped, -1 that a signal ended the child.
    const pid_t child = fork();
    if (child == 0) {
        __user_cap_header_struct version{_LINUX_CAPABILITY_VERSION_3, 0};
        // Version 3 of the call spreads the capabilities over two structures; zeros clear them
        // all.
        const __user_cap_data_struct noRights[2]{};
        if (syscall(SYS_capset, &version, noRights) != 0) _exit(100);
        _exit(work());
    }
    int status = 0;
    waitpid(child, &status, 0);
    return WIFEXITED(status) ? WEXITSTATUS(status) : -1;
}

TEST(SavedValues, AGameThatCantBeWrittenIsPlayedAllTheSame) {
    const auto play = [](const std::string& file) {
        platform().log = [](const std::string&) {};
        SavedValues values;
        values.open(file);
        const int game = gameIn(values);
        writeGame(values, 9);
        // Gives the game found at first, but 101 if the values claim to be savable or forget the 9
        // that was played in memory.
        return values.canSave() || gameIn(values) != 9 ? 101 : game;
    };
    for (const bool killed : {false, true}) {  // a killed game leaves everything in the journal
        const OwnFolder folder;
        const std::string file = folder.path + "values";
        runAndKill([&] {
            SavedValues values;
            values.open(file);
            writeGame(values, 7);
            // The child is killed in both rounds; what differs is whether it closed the values
            // before.
            if (!killed) values.close();
        });
        std::filesystem::remove(file + "-shm");
        // Without write permission for the folder, no file can be created beside the values, not
        // even the one just removed.
        std::filesystem::permissions(folder.path, std::filesystem::perms{0555});
        EXPECT_EQ(asPlainUser([&] { return play(file); }), 7) << killed;

        std::filesystem::permissions(folder.path, std::filesystem::perms{0777});
        std::filesystem::permissions(file, std::filesystem::perms{0});
        EXPECT_EQ(asPlainUser([&] { return play(file); }), 0) << "it can't be read, so it is never written over";
        std::filesystem::permissions(file, std::filesystem::perms{0666});
        // Both plays wrote 9 in memory; finding 7 shows that neither reached the file.
        SavedValues values;
        values.open(file);
        EXPECT_EQ(gameIn(values), 7);
    }
}

TEST(SavedValues, AfterAFailedWriteTheNextOneWritesAll) {
    const OwnFolder folder;
    const std::string file = folder.path + "values";
    const int result = asPlainUser([&] {
        platform().log = [](const std::string&) {};
        // Exceeding the file size limit would kill the process by default. With the signal
        // ignored, the write fails with an error instead.
        signal(SIGXFSZ, SIG_IGN);
        SavedValues values;
        values.open(file);
        writeGame(values, 1);
        // Only the soft limit drops to 0. The hard one stays unlimited, so the child may raise the
        // soft one again without special rights.
        const rlimit full{0, RLIM_INFINITY}, free{RLIM_INFINITY, RLIM_INFINITY};
        setrlimit(RLIMIT_FSIZE, &full);
        writeGame(values, 2);
        if (values.canSave()) return 1;
        setrlimit(RLIMIT_FSIZE, &free);
        // This single write must also bring along the 300 keys that failed before, so the parent
        // finds game 2 as well as the star.
        values.setInt("star", 1);
        return values.canSave() ? 0 : 2;
    });
    EXPECT_EQ(result, 0);
    SavedValues values;
    values.open(file);
    EXPECT_EQ(gameIn(values), 2);
    EXPECT_EQ(values.getInt("star"), 1);
}

}  // namespace
}  // namespace engine
