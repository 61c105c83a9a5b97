#include "engine/sqlite/value_file.h"

#include <sqlite3.h>

#include <algorithm>
#include <cstdint>
#include <cstring>
#include <filesystem>
#include <limits>
#include <memory>

#include "engine/files.h"

namespace engine {
namespace {

struct CloseDatabase {
    void operator()(sqlite3* database) const { sqlite3_close(database); }
};
struct EndStatement {
    void operator()(sqlite3_stmt* statement) const { sqlite3_finalize(statement); }
};
using Database = std::unique_ptr<sqlite3, CloseDatabase>;
using Statement = std::unique_ptr<sqlite3_stmt, EndStatement>;

constexpr int waitForOthers = 2000;  // milliseconds

std::string textOf(sqlite3_stmt* row, int column) {
    const auto* text = reinterpret_cast<const char*>(sqlite3_column_text(row, column));
    return text ? std::string(text, static_cast<std::size_t>(sqlite3_column_bytes(row, column))) : std::string();
}

int numberOf(sqlite3_stmt* row, int column) {
    using Int = std::numeric_limits<int>;
    return static_cast<int>(std::clamp<std::int64_t>(sqlite3_column_int64(row, column), Int::min(), Int::max()));
}

// Calls take for each row. Returns SQLITE_DONE after the last row, and SQLITE_CORRUPT if take returns false.
template <class Take>
int forEachRow(sqlite3* database, const char* question, Take take) {
    sqlite3_stmt* prepared = nullptr;
    int result = sqlite3_prepare_v2(database, question, -1, &prepared, nullptr);
    const Statement rows(prepared);
    if (result != SQLITE_OK) return result;
    while ((result = sqlite3_step(prepared)) == SQLITE_ROW)
        if (!take(prepared)) return SQLITE_CORRUPT;
    return result;
}

// A damaged disk can leave rows without a key, or pages with errors that only the integrity check finds.
int readFrom(sqlite3* database, Values& values) {
    const int checked =
        forEachRow(database, "PRAGMA integrity_check(1)", [](sqlite3_stmt* row) { return textOf(row, 0) == "ok"; });
    if (checked != SQLITE_DONE) return checked;
    bool hasTable = false;  // a game that was killed during its first start leaves a file without one
    const int listed =
        forEachRow(database, "SELECT 1 FROM sqlite_master", [&](sqlite3_stmt*) { return hasTable = true; });
    if (listed != SQLITE_DONE || !hasTable) return listed;
    return forEachRow(database, "SELECT key, value FROM saved_values", [&values](sqlite3_stmt* row) {
        const int kind = sqlite3_column_type(row, 1);
        if (sqlite3_column_type(row, 0) != SQLITE_TEXT || (kind != SQLITE_INTEGER && kind != SQLITE_BLOB)) return false;
        values[textOf(row, 0)] = kind == SQLITE_BLOB ? Value(textOf(row, 1)) : Value(numberOf(row, 1));
        return true;
    });
}

int read(const std::string& name, int flags, const char* system, Values& values) {
    values.clear();
    sqlite3* opened = nullptr;
    int result = sqlite3_open_v2(name.c_str(), &opened, flags, system);
    const Database database(opened);
    if (result != SQLITE_OK) return result;
    sqlite3_extended_result_codes(opened, 1);
    sqlite3_busy_timeout(opened, waitForOthers);
    sqlite3_db_config(opened, SQLITE_DBCONFIG_NO_CKPT_ON_CLOSE, 1, nullptr);  // leaves a damaged file unchanged
    // Without file locks, SQLite needs this mode to keep the journal's index in memory.
    if (system) sqlite3_exec(opened, "PRAGMA locking_mode = EXCLUSIVE", nullptr, nullptr, nullptr);
    const bool wasReadOnly = sqlite3_db_readonly(opened, "main");
    result = readFrom(opened, values);
    // SQLite refuses to write a file if the header names a newer format. The game never writes such a file, so the
    // header is damaged.
    if (result == SQLITE_DONE && !wasReadOnly && sqlite3_db_readonly(opened, "main")) return SQLITE_CORRUPT;
    return result;
}

std::string asAddress(const std::string& file) {
    std::string address = "file:";
    for (const char letter : file) {
        if (std::strchr("%?#", letter)) {
            address += letter == '%' ? "%25" : letter == '?' ? "%3F" : "%23";
        } else {
            address += letter;
        }
    }
    return address;
}

int readWithoutWriting(const std::string& file, Values& values) {
    if (fileExists(file + "-wal")) return read(file, SQLITE_OPEN_READONLY, "unix-none", values);
    return read(asAddress(file) + "?immutable=1", SQLITE_OPEN_READONLY | SQLITE_OPEN_URI, nullptr, values);
}

Found meaning(int result, const Values& values) {
    if (result == SQLITE_DONE) return values.empty() ? Found::nothing : Found::everything;
    if (result == SQLITE_IOERR_READ) return Found::damage;  // the disk is damaged
    switch (result & 0xff) {
        case SQLITE_ERROR:  // the table's definition is damaged
        case SQLITE_CORRUPT:
        case SQLITE_NOTADB: return Found::damage;
        default: return Found::noAccess;
    }
}

}  // namespace

Found readValues(const std::string& file, Values& values) {
    std::error_code error;
    if (std::filesystem::status(file, error).type() == std::filesystem::file_type::not_found) return Found::nothing;
    Found found = meaning(read(file, SQLITE_OPEN_READWRITE, nullptr, values), values);
    if (found == Found::noAccess) found = meaning(readWithoutWriting(file, values), values);
    if (found != Found::everything) values.clear();
    return found;
}

bool ValueFile::write(const Values& values) {
    if (!database_ && !open()) return failed();
    if (!run("BEGIN IMMEDIATE")) return failed();
    for (const auto& [key, value] : values)
        if (!insert(key, value)) return failed();
    return run("COMMIT") || failed();
}

void ValueFile::emptyJournal() {
    if (database_) run("PRAGMA wal_checkpoint(TRUNCATE)");
}

// With a write-ahead log, a write takes microseconds and survives a killed process.
bool ValueFile::open() {
    if (sqlite3_open(file_.c_str(), &database_) != SQLITE_OK) return false;
    sqlite3_busy_timeout(database_, waitForOthers);
    return run(journal_ == Journal::with ? "PRAGMA journal_mode = WAL" : "PRAGMA journal_mode = OFF") &&
           run("PRAGMA synchronous = NORMAL") &&
           run("CREATE TABLE IF NOT EXISTS saved_values (key TEXT PRIMARY KEY, value INTEGER NOT NULL) WITHOUT "
               "ROWID") &&
           sqlite3_prepare_v2(database_, "INSERT OR REPLACE INTO saved_values VALUES (?, ?)", -1, &inserting_,
                              nullptr) == SQLITE_OK;
}

void ValueFile::close() {
    sqlite3_finalize(inserting_);
    sqlite3_close(database_);
    inserting_ = nullptr;
    database_ = nullptr;
}

// Binds a text as a blob, because the column would convert "12" to a number.
bool ValueFile::insert(const std::string& key, const Value& value) {
    sqlite3_bind_text(inserting_, 1, key.data(), static_cast<int>(key.size()), SQLITE_STATIC);
    if (const auto* text = std::get_if<std::string>(&value)) {
        sqlite3_bind_blob(inserting_, 2, text->data(), static_cast<int>(text->size()), SQLITE_STATIC);
    } else {
        sqlite3_bind_int(inserting_, 2, std::get<int>(value));
    }
    const bool done = sqlite3_step(inserting_) == SQLITE_DONE;
    return sqlite3_reset(inserting_) == SQLITE_OK && done;
}

bool ValueFile::run(const char* statement) {
    return sqlite3_exec(database_, statement, nullptr, nullptr, nullptr) == SQLITE_OK;
}

bool ValueFile::failed() {
    problem_ = sqlite3_errmsg(database_);
    close();  // also rolls the transaction back
    return false;
}

}  // namespace engine
