// Turns the pictures of the stand-in table into shapes, with the other pictures that they show put in their places.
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

    const StandInPicture& find(const std::string& name);  // a grey box with its name, where there is no such entry
    Drawing drawing(const TableEntry& entry, Rect whole, int depth = 0) const;  // its list "draw"
    Drawing shape(const TableEntry& entry, Rect whole, int depth = 0) const;    // one of such a list
    static Drawing unknown(const std::string& name, Rect whole);

private:
    StandInPicture make(const std::string& name, int depth) const;

    std::unordered_map<std::string, StandInPicture> made_;
};

}  // namespace engine
