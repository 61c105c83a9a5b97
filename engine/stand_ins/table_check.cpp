/*
 * Compares parsed JSON tables with a small grammar held in two maps and collects a line of text
 * for each mismatch. check() first records the names in the sections, then walks down the table
 * recursively, and the kind of the current object decides which keys it may have and how their
 * values are examined. The recorded names outlive a call, so a duplicate in a second file is found
 * only if the same TableCheck gets both files.
 */
#include "engine/stand_ins/table_check.h"

#include <rapidjson/document.h>

#include <algorithm>

#include "engine/stand_ins/stand_ins.h"

namespace engine {
namespace {

using Keys = std::map<std::string, std::string>;

// The allowed keys of each kind of object, with the kind of their values. A star means an object whose members are the
// values. An empty text allows any value.
const std::map<std::string, Keys> kinds{
    {"table", {{"pictures", "drawing*"}, {"skeletons", "skeleton*"}, {"particles", "particles*"}}},
    {"drawing", {{"size", ""}, {"draw", "shape"}}},
    {"skeleton", {{"box", ""}, {"draw", "shape"}, {"slots", "shape*"}, {"animations", "animation*"}}},
    {"animation", {{"move", "move"}, {"seconds", ""}, {"draw", "shape"}, {"joining", "joining part"}}},
    {"joining part", {{"after", ""}, {"draw", "shape"}}},
    {"particles",
     {{"emoji", ""}, {"puff", "colour"}, {"size", ""}, {"move", "drift"}, {"seconds", ""}, {"spread", ""}}},
    {"shape", {{"at", ""}, {"turn", ""}, {"opacity", ""}, {"move", "move"}, {"seconds", ""}, {"about", ""}}},
};

// The additional keys of each kind of shape.
const std::map<std::string, Keys> shapes{
    {"panel",
     {{"panel", "colour"}, {"round", ""}, {"edge", "colour"}, {"thick", ""}, {"below", "colour"}, {"soft", ""}}},
    {"circle",
     {{"circle", "colour"},
      {"radius", ""},
      {"edge", "colour"},
      {"thick", ""},
      {"below", "colour"},
      {"soft", ""},
      {"span", ""}}},
    {"arc", {{"arc", "colour"}, {"radius", ""}, {"span", ""}, {"thick", ""}}},
    {"emoji", {{"emoji", ""}, {"size", ""}, {"flip", ""}}},
    {"text", {{"text", ""}, {"size", ""}, {"colour", "colour"}, {"outline", "colour"}, {"thick", ""}}},
    {"picture", {{"picture", "picture"}, {"scale", ""}, {"flip", ""}}},
};

bool isOne(const std::string& text, std::initializer_list<const char*> names) {
    return std::ranges::find(names, text) != names.end();
}

}  // namespace

// Counts add up along the path: a slot "lid%d" in the skeleton "cup%d" gets 2, and checkValue then
// makes up two numbers.
TableCheck::Place TableCheck::Place::in(const std::string& part) const {
    int open = numbers;
    for (auto at = part.find("%d"); at != std::string::npos; at = part.find("%d", at + 1)) ++open;
    return {name + ": " + part, open};
}

// The table must be a JSON object, because checkNames goes through its members without testing it.
void TableCheck::check(const std::string& file, const rapidjson::Value& table) {
    checkNames(file, table);
    checkObject({file}, table, "table");
}

void TableCheck::checkNames(const std::string& file, const rapidjson::Value& table) {
    for (const auto& section : table.GetObject()) {
        if (!section.value.IsObject()) continue;
        for (const auto& entry : section.value.GetObject()) {
            const std::string name = entry.name.GetString();
            // The section is part of the key, so a picture and a skeleton may share a name.
            // try_emplace keeps the first file, which the message cites for each later duplicate.
            const auto [first, isNew] = fileOf_.try_emplace(section.name.GetString() + (" " + name), file);
            if (!isNew) fault(Place{file}.in(name), "is in " + first->second + " already");
        }
    }
}

void TableCheck::checkObject(const Place& place, const rapidjson::Value& written, std::string kind) {
    // A star stands for one level of names: each member is checked under the kind without it, and
    // its name is added to the place. Other nesting leaves the place alone, so a fault in a shape
    // is reported under the nearest named entry.
    if (kind.ends_with('*') && written.IsObject()) {
        kind.pop_back();
        for (const auto& named : written.GetObject()) checkObject(place.in(named.name.GetString()), named.value, kind);
        return;
    }
    if (written.IsArray()) {
        for (const auto& each : written.GetArray()) checkObject(place, each, kind);
        return;
    }
    if (!written.IsObject()) return fault(place, "there is no " + kind);
    Keys known = kinds.at(kind);
    if (kind == "shape") {
        // The map is sorted, so the first match in alphabetical order wins: a shape with both
        // "emoji" and "text" counts as an emoji, and its "text" is reported as an unknown key.
        const auto shape =
            std::ranges::find_if(shapes, [&](const auto& each) { return written.HasMember(each.first.c_str()); });
        if (shape == shapes.end()) return fault(place, "unknown kind of shape");
        kind = shape->first;
        known.insert(shape->second.begin(), shape->second.end());
    }
    for (const auto& member : written.GetObject()) {
        const auto key = known.find(member.name.GetString());
        if (key == known.end()) {
            fault(place, "\"" + std::string(member.name.GetString()) + "\" is not a key of a " + kind);
        } else if (kinds.contains(key->second.substr(0, key->second.find('*')))) {
            // The star was cut off for the lookup only. The callee needs it to tell "shape*" from
            // "shape".
            checkObject(place, member.value, key->second);
        } else {
            checkValue(place, written, member.name.GetString(), key->second);
        }
    }
}

void TableCheck::checkValue(const Place& place, const rapidjson::Value& object, const char* key,
                            const std::string& kind) {
    const rapidjson::Value& written = object[key];
    const int choices = written.IsArray() ? static_cast<int>(written.Size()) : 1;  // one for each number
    // Under "cup%d", a list of three colours is read with the numbers 1, 2 and 3, which select the
    // indices 0, 1 and 2. A plain text is read once with 1, so "plate$1" is looked up as "plate1".
    for (int number = 1; number <= choices; ++number) {
        const TableEntry entry(object, std::vector<int>(static_cast<std::size_t>(place.numbers), number));
        const std::string text = entry.text(key);
        const bool right = kind == "colour"    ? entry.colour(key).has_value()
                           : kind == "move"    ? isOne(text, moveNames)
                           : kind == "drift"   ? isOne(text, driftNames)
                           : kind == "picture" ? pictures_.find(text).has_value()
                                               : true;
        if (!right) fault(place, "there is no " + kind + " \"" + text + "\"");
    }
}

}  // namespace engine
