#include "engine/saved_values.h"

#include <sqlite3.h>

#include <algorithm>
#include <cstdint>
#include <cstdio>
#include <limits>
#include <optional>
#include <unordered_map>
#include <vector>

#include "engine/platform.h"

namespace engine {

struct SavedValues::Database {
    struct Change {
        std::string key;
        std::optional<int> before;
    };

    sqlite3* file = nullptr;
    sqlite3_stmt* writing = nullptr;
    std::unordered_map<std::string, int> values;
    std::vector<Change> changes;  // since the outermost open group began
    int openGroups = 0;

    ~Database() { close(); }

    void close() {
        sqlite3_finalize(writing);
        sqlite3_close(file);
        writing = nullptr;
        file = nullptr;
    }

    // A journal that is appended to: a write costs microseconds and survives the process.
    bool open(const std::string& path) {
        if (sqlite3_open(path.c_str(), &file) != SQLITE_OK) return false;
        sqlite3_busy_timeout(file, 2000);
        return run("PRAGMA journal_mode = WAL") && run("PRAGMA synchronous = NORMAL") &&
               run("CREATE TABLE IF NOT EXISTS saved_values (key TEXT PRIMARY KEY, value INTEGER NOT NULL) WITHOUT "
                   "ROWID") &&
               sqlite3_prepare_v2(file, "INSERT OR REPLACE INTO saved_values VALUES (?, ?)", -1, &writing, nullptr) ==
                   SQLITE_OK &&
               read();
    }

    bool read() {
        sqlite3_stmt* reading = nullptr;
        if (sqlite3_prepare_v2(file, "SELECT key, value FROM saved_values", -1, &reading, nullptr) != SQLITE_OK) {
            return false;
        }
        int result;
        while ((result = sqlite3_step(reading)) == SQLITE_ROW) {
            values[reinterpret_cast<const char*>(sqlite3_column_text(reading, 0))] = sqlite3_column_int(reading, 1);
        }
        sqlite3_finalize(reading);
        return result == SQLITE_DONE;
    }

    bool run(const std::string& statement) {
        return file && sqlite3_exec(file, statement.c_str(), nullptr, nullptr, nullptr) == SQLITE_OK;
    }

    // The game goes on with what memory holds when the disk is full.
    void check(bool written) const {
        if (file && !written) logLine(std::string("saved values are not written: ") + sqlite3_errmsg(file));
    }

    int get(const std::string& key) const {
        const auto found = values.find(key);
        return found == values.end() ? 0 : found->second;
    }

    void set(const std::string& key, int value) {
        const auto found = values.find(key);
        if (openGroups > 0) {
            changes.push_back({key, found == values.end() ? std::nullopt : std::optional(found->second)});
        }
        values[key] = value;
        if (!file) return;
        sqlite3_bind_text(writing, 1, key.data(), static_cast<int>(key.size()), SQLITE_STATIC);
        sqlite3_bind_int(writing, 2, value);
        check(sqlite3_step(writing) == SQLITE_DONE);
        sqlite3_reset(writing);
    }

    void undoChanges(std::size_t downTo) {
        for (; changes.size() > downTo; changes.pop_back()) {
            const Change& change = changes.back();
            if (change.before) {
                values[change.key] = *change.before;
            } else {
                values.erase(change.key);
            }
        }
    }
};

SavedValues::SavedValues() : database_(std::make_unique<Database>()) {}
SavedValues::~SavedValues() = default;

void SavedValues::open(const std::string& file) {
    database_ = std::make_unique<Database>();
    if (database_->open(file)) return;
    const int reason = sqlite3_errcode(database_->file);
    logLine("cannot read the saved values in " + file + ": " + sqlite3_errmsg(database_->file));
    database_ = std::make_unique<Database>();
    const bool damaged = reason == SQLITE_NOTADB || reason == SQLITE_CORRUPT;
    const auto putAside = [&](const std::string& part) {  // for somebody who can mend it
        return std::rename((file + part).c_str(), (file + ".damaged" + part).c_str()) == 0;
    };
    if (!damaged || !putAside("")) return;
    putAside("-wal");
    putAside("-shm");
    open(file);
}

void SavedValues::close() { database_ = std::make_unique<Database>(); }

bool SavedValues::getBool(const std::string& key) const { return database_->get(key) != 0; }
int SavedValues::getInt(const std::string& key) const { return database_->get(key); }
int SavedValues::getIntWithin(const std::string& key, int lowest, int highest) const {
    return std::clamp(getInt(key), lowest, highest);
}
void SavedValues::setBool(const std::string& key, bool value) { database_->set(key, value ? 1 : 0); }
void SavedValues::setInt(const std::string& key, int value) { database_->set(key, value); }
int SavedValues::addInt(const std::string& key, int amount) {
    using Int = std::numeric_limits<int>;
    const std::int64_t sum = std::int64_t{getInt(key)} + amount;
    setInt(key, static_cast<int>(std::clamp<std::int64_t>(sum, Int::min(), Int::max())));
    return getInt(key);
}

SavedValues::Group::Group(SavedValues& values) : values_(values), firstChange_(values.database_->changes.size()) {
    ++values_.database_->openGroups;
    values_.database_->check(values_.database_->run("SAVEPOINT together"));
}

SavedValues::Group::~Group() {
    Database& database = *values_.database_;
    if (!committed_) {
        database.undoChanges(firstChange_);
        database.check(database.run("ROLLBACK TO together; RELEASE together"));
    }
    if (--database.openGroups == 0) database.changes.clear();
}

void SavedValues::Group::commit() {
    committed_ = true;
    Database& database = *values_.database_;
    if (database.run("RELEASE together")) return;
    database.check(false);
    if (database.openGroups == 1) database.run("ROLLBACK");
}

SavedValues& saved() {
    static SavedValues values;
    return values;
}

}  // namespace engine
