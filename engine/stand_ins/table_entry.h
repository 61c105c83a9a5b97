// Reads the entries of the tables that stand in for pictures and sounds. An entry is found by its name, in which "%d"
// stands for any number, and its texts are filled with the numbers that stood there.
#pragma once

#include <rapidjson/fwd.h>

#include <algorithm>
#include <initializer_list>
#include <optional>
#include <string>
#include <unordered_map>
#include <vector>

#include "engine/geometry.h"

namespace engine {

class TableEntry {
public:
    TableEntry(const rapidjson::Value& written, std::vector<int> numbers, int order = 0)
        : written_(&written), numbers_(std::move(numbers)), order_(order) {}

    int order() const { return order_; }  // among the entries of its list
    const std::vector<int>& numbers() const { return numbers_; }
    void addNumbers(const std::vector<int>& more) { numbers_.insert(numbers_.end(), more.begin(), more.end()); }

    bool has(const char* key) const { return value(key) != nullptr; }
    bool isTrue(const char* key) const;
    float number(const char* key, float otherwise) const;
    std::string text(const char* key) const;  // a list is picked from by the first number; "$1", "$2" are the numbers
    std::optional<Colour> colour(const char* key) const;
    std::optional<Point> point(const char* key) const;
    std::optional<Rect> rect(const char* key) const;
    std::vector<TableEntry> list(const char* key) const;  // the objects of a list, with the same numbers
    std::vector<TableEntry> items() const;                // the same, of an entry that is a list itself
    const rapidjson::Value* value(const char* key) const;

    template <class Kind>
    Kind oneOf(const char* key, std::initializer_list<const char*> names, Kind otherwise) const {
        const auto found = std::ranges::find(names, text(key));
        return found == names.end() ? otherwise : static_cast<Kind>(found - names.begin());
    }

private:
    const rapidjson::Value* written_;
    std::vector<int> numbers_;
    int order_;
};

class TableEntries {
public:
    void add(const std::string& name, const rapidjson::Value& written);  // the first of a name stays
    void addAll(const rapidjson::Value* object);
    // The one that leaves the fewest numbers open; for a name with a folder, first one that is written with it.
    std::optional<TableEntry> find(const std::string& name) const;

private:
    std::optional<TableEntry> findExactly(const std::string& name) const;

    struct Kept {
        const rapidjson::Value* written;
        int order;
    };
    std::unordered_map<std::string, Kept> byName_;
};

}  // namespace engine
