// The database in which saved values lie. It is read as a whole, and written in groups that are there whole or not at
// all.
#pragma once

#include <string>
#include <unordered_map>
#include <utility>
#include <variant>

struct sqlite3;
struct sqlite3_stmt;

namespace engine {

using Value = std::variant<int, std::string>;
using Values = std::unordered_map<std::string, Value>;

enum class Found { nothing, everything, damage, noAccess };

// With its journal, also from a full disk or a folder that can't be written. Nothing is left in values but everything.
Found readValues(const std::string& file, Values& values);

class ValueFile {
public:
    // Without a journal a file is of use only when all of it is written.
    enum class Journal { with, without };
    explicit ValueFile(std::string file, Journal journal = Journal::with) : file_(std::move(file)), journal_(journal) {}
    ~ValueFile() { close(); }
    ValueFile(const ValueFile&) = delete;
    ValueFile& operator=(const ValueFile&) = delete;

    bool write(const Values& values);  // after a failure the next write opens the file anew
    void emptyJournal();               // into the file itself: what was written is safe from a power cut
    const std::string& problem() const { return problem_; }  // of the last failure

private:
    bool open();
    void close();
    bool insert(const std::string& key, const Value& value);
    bool run(const char* statement);
    bool failed();

    std::string file_;
    Journal journal_;
    std::string problem_;
    sqlite3* database_ = nullptr;
    sqlite3_stmt* inserting_ = nullptr;
};

}  // namespace engine
