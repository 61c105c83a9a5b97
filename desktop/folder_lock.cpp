#include "desktop/folder_lock.h"

#include <fcntl.h>
#include <sys/file.h>

#include <cerrno>

#include "engine/files.h"

namespace desktop {

bool lockFolder(const std::string& folder) {
    engine::createDirectory(folder);
    const int opened = open(folder.c_str(), O_RDONLY | O_DIRECTORY | O_CLOEXEC);  // closing it would release the lock
    const bool locked = flock(opened, LOCK_EX | LOCK_NB) == 0;
    return locked || errno != EWOULDBLOCK;  // the game can also be played on a file system without locks
}

}  // namespace desktop
