// Converts the pictures in resources/stand-ins to lists of shapes. A picture that contains another one gets its shapes.
#pragma once

#include <unordered_map>

#include "engine/stand_ins/stand_ins.h"
#include "engine/stand_ins/table_entry.h"

namespace engine {

struct StandInPicture {
    Size size;
    Drawing draw;
};

class StandInPictures {
public:
    TableEntries entries;

    const StandInPicture& find(const std::string& name);  // a grey box with the name if there is no entry
    Drawing drawing(const TableEntry& entry, Rect whole, int depth = 0) const;  // the shapes of its "draw" list
    Drawing shape(const TableEntry& entry, Rect whole, int depth = 0) const;    // of one item of a "draw" list
    static Drawing unknown(const std::string& name, Rect whole);

private:
    StandInPicture make(const std::string& name, int depth) const;

    std::unordered_map<std::string, StandInPicture> made_;
};

}  // namespace engine
