// Finds the mistakes in the tables of stand-ins that would otherwise only be seen on the screen: misspelt keys and
// moves, colours that can't be read, pictures that show one that nobody drew, and names that are given twice.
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
    std::vector<std::string> faults;  // a line each, with the place

private:
    struct Place {
        std::string name;
        int numbers = 0;  // that the names on the way to it leave open
        Place in(const std::string& part) const;
    };

    void checkNames(const std::string& file, const rapidjson::Value& table);
    void checkObject(const Place& place, const rapidjson::Value& written, std::string kind);
    void checkValue(const Place& place, const rapidjson::Value& object, const char* key, const std::string& kind);
    void fault(const Place& place, const std::string& what) { faults.push_back(place.name + ": " + what); }

    const TableEntries& pictures_;
    std::map<std::string, std::string> fileOf_;  // by section and name
};

}  // namespace engine
