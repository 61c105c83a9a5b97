#include "desktop/folder_lock.h"

#include <fcntl.h>
#include <sys/file.h>

#include <cerrno>

#include "engine/files.h"

namespace desktop {

bool lockFolder(const std::string& folder) {
    engine::createDirectory(folder);
    const int opened = open(folder.c_str(), O_RDONLY | O_DIRECTORY | O_CLOEXEC);  // never closed, to keep the lock
    const bool locked = flock(opened, LOCK_EX | LOCK_NB) == 0;
    return locked || errno != EWOULDBLOCK;  // a file system without locks doesn't keep anybody from playing
}

}  // namespace desktop
