// Unpacks a downloaded archive of pictures into a folder of its own, a little in each frame, so that the game goes on.
#pragma once

#include <cstdint>
#include <fstream>
#include <string>

#include "core/engine_names.h"
#include "engine/zip.h"

namespace game {

class Unpacking {
public:
    // An archive that unpacks to more than `largest` bytes, or with a name that would lead outside, is refused as a
    // whole.
    Unpacking(const std::string& archive, std::string folder, std::uint64_t largest);

    enum class State { goesOn, done, failed };  // done: every entry lies in the folder
    State advance();                            // once a frame

private:
    State step();  // a piece of a file, or the start of the next
    State beginNext();

    ZipReader zip_;
    std::string folder_;
    std::size_t next_ = 0;  // among the entries
    std::ofstream output_;  // open while a file is written
    State state_ = State::goesOn;
};

}  // namespace game
