/*
 * Lets a child process lock a folder and die without cleaning up, then takes the same lock itself.
 */
#include "desktop/folder_lock.h"

#include <gtest/gtest.h>
#include <sys/wait.h>
#include <unistd.h>

#include <csignal>

#include "tests/engine/own_folder.h"

namespace desktop {
namespace {

TEST(FolderLock, KeepsOtherGamesOutUntilItsOwnEndsHoweverItEnds) {
    const engine::OwnFolder folder;
    const std::string data = folder.path + "new/data/";
    const pid_t game = fork();
    if (game == 0) {
        // The folder does not exist yet, and a second lock must fail even within the same process.
        if (!lockFolder(data) || lockFolder(data)) _exit(1);
        raise(SIGKILL);
    }
    int status = 0;
    waitpid(game, &status, 0);
    // Tells the kill from _exit(1), which reports a wrong lock.
    EXPECT_TRUE(WIFSIGNALED(status));
    EXPECT_TRUE(lockFolder(data));
}

}  // namespace
}  // namespace desktop
