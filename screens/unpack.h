// Unpacks a downloaded archive of pictures into a folder, a little in each frame, so that the game keeps running.
#pragma once

#include <cstdint>
#include <fstream>
#include <string>

#include "core/engine_names.h"
#include "engine/zip.h"

namespace game {

class Unpacking {
public:
    // Refuses an archive whose files are larger than `largest` bytes together, or would be written outside the folder.
    Unpacking(const std::string& archive, std::string folder, std::uint64_t largest);

    enum class State { goesOn, done, failed };  // done: all files have been written
    State advance();                            // call it once a frame

private:
    State step();  // writes a part of the current file, or starts the next one
    State beginNext();

    ZipReader zip_;
    std::string folder_;
    std::size_t next_ = 0;  // index of the next entry
    std::ofstream output_;  // the current file; closed between two files
    State state_ = State::goesOn;
};

}  // namespace game
