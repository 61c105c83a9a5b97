// Finds mistakes in the files in resources/stand-ins: unknown keys and moves, invalid colours, references to missing
// pictures, and duplicate names.
#pragma once

#include <map>
#include <string>
#include <vector>

#include "engine/stand_ins/table_entry.h"

namespace engine {

class TableCheck {
public:
    explicit TableCheck(const TableEntries& pictures) : pictures_(pictures) {}
    void check(const std::string& file, const rapidjson::Value& table);
    std::vector<std::string> faults;  // one line each, starting with the file and the entry

private:
    struct Place {
        std::string name;
        int numbers = 0;  // how many "%d" the names on the path to it contain
        Place in(const std::string& part) const;
    };

    void checkNames(const std::string& file, const rapidjson::Value& table);
    void checkObject(const Place& place, const rapidjson::Value& written, std::string kind);
    void checkValue(const Place& place, const rapidjson::Value& object, const char* key, const std::string& kind);
    void fault(const Place& place, const std::string& what) { faults.push_back(place.name + ": " + what); }

    const TableEntries& pictures_;
    std::map<std::string, std::string> fileOf_;  // key: section and name
};

}  // namespace engine
