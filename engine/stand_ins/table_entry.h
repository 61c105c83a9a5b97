// Entries of the JSON files that describe how to draw pictures for which there is no file. "%d" in an entry's name
// matches any number, and "$1" and "$2" in its texts are replaced by these numbers. The parsed JSON document must stay
// alive.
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

    int order() const { return order_; }  // position in its file, which decides the drawing order of attachments
    const std::vector<int>& numbers() const { return numbers_; }
    void addNumbers(const std::vector<int>& more) { numbers_.insert(numbers_.end(), more.begin(), more.end()); }

    bool has(const char* key) const { return value(key) != nullptr; }
    bool isTrue(const char* key) const;
    float number(const char* key, float otherwise) const;
    std::string text(const char* key) const;  // the first matched number selects a text from a list
    std::optional<Colour> colour(const char* key) const;
    std::optional<Point> point(const char* key) const;
    std::optional<Rect> rect(const char* key) const;
    std::vector<TableEntry> list(const char* key) const;  // the objects in a list
    std::vector<TableEntry> items() const;                // the objects in this entry, which is itself a list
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
    void add(const std::string& name, const rapidjson::Value& written);  // ignored if the name exists
    void addAll(const rapidjson::Value* object);
    // Returns the best match: first entries whose name contains the folder, then those with the fewest "%d".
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
