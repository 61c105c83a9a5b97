// The SQLite database of the saved values. It is read as a whole. Each write is one transaction.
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

// Also works on a full disk and in a read-only folder. Leaves values empty unless everything could be read.
Found readValues(const std::string& file, Values& values);

class ValueFile {
public:
    // A write without a journal is faster, but damages the file if it is interrupted.
    enum class Journal { with, without };
    explicit ValueFile(std::string file, Journal journal = Journal::with) : file_(std::move(file)), journal_(journal) {}
    ~ValueFile() { close(); }
    ValueFile(const ValueFile&) = delete;
    ValueFile& operator=(const ValueFile&) = delete;

    bool write(const Values& values);                        // after a failure, the next write opens the file again
    void emptyJournal();                                     // writes it into the file, which then survives a power cut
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
