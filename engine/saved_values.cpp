/*
 * Keeps values in memory and passes each change on to a database file. The setters go through
 * Store::set(), which remembers the value before the change and writes at once unless a Group is
 * open. With open groups, the commit of the outermost one writes everything together, and a group
 * that ends without a commit takes back its own changes. A failed write only marks the file as
 * behind, and the next write then carries all values. Opening falls back to the backup copy if the
 * file can't be read completely.
 */
#include "engine/saved_values.h"

#include <algorithm>
#include <cstdint>
#include <cstdio>
#include <limits>
#include <optional>
#include <vector>

#include "engine/files.h"
#include "engine/platform.h"
#include "engine/sqlite/value_file.h"

namespace engine {

struct SavedValues::Store {
    struct Change {
        std::string key;
        std::optional<Value> before;
    };

    Values values;
    std::vector<Change> changes;  // since the start of the outermost open group
    int openGroups = 0;

    std::string path;  // empty if the values are kept only in memory
    std::unique_ptr<ValueFile> file;
    bool mayWrite = true;  // false if the file exists but can't be read
    bool behind = false;   // the last write failed, so the file lacks changes

    std::string copyPath() const { return path + ".copy"; }

    // Expects a new Store, which SavedValues::open() provides by calling close() first. If
    // mayWrite becomes false here, neither the file nor its backup copy is written until the
    // values are opened again.
    void open(const std::string& name) {
        path = name;
        file = std::make_unique<ValueFile>(path);
        const Found found = readValues(path, values);
        if (found != Found::everything) mayWrite = takeCopy(found);
        if (mayWrite) write(values);  // shows at once whether writing works
        backUp();
    }

    // Loads the backup copy. Returns whether the file may be written afterwards.
    bool takeCopy(Found found) {
        const Found copy = readValues(copyPath(), values);
        // Neither the file nor a copy exists, as on the first start, so there is nothing to report
        // or to protect.
        if (found == Found::nothing && copy == Found::nothing) return true;
        logLine("cannot read the saved values in " + path +
                (copy == Found::everything ? ": using the backup copy" : ""));
        // What can't be accessed may still hold good values, so nothing may replace it. Otherwise
        // a file that exists but wasn't read completely must first be renamed.
        if (found == Found::noAccess || copy == Found::noAccess) return false;
        return found == Found::nothing || putAside();
    }

    // Renames the damaged file, so that it can still be repaired.
    bool putAside() const {
        int number = 1;
        // Reads `number` anew at each call, so the loop ends at the first free name: with
        // .damaged1 taken, it is .damaged2.
        const auto name = [&] { return path + ".damaged" + std::to_string(number); };
        while (fileExists(name())) ++number;
        if (std::rename(path.c_str(), name().c_str()) != 0) return false;
        // SQLite finds the write-ahead log by the database's name, so both must be renamed alike.
        // There may be no log, so a failure here doesn't count.
        std::rename((path + "-wal").c_str(), (name() + "-wal").c_str());
        return true;
    }

    // Doesn't write unchanged values again, because another process of the game may have changed them since.
    void backUp() {
        if (path.empty() || !mayWrite) return;
        if (behind) write(values);
        file->emptyJournal();
        // Without values an earlier copy stays as it is.
        if (!values.empty()) writeCopy();
    }

    // Copies from memory, because the file may have been damaged after it was read.
    void writeCopy() const {
        // The copy is written under another name and renamed only when complete, so a failure on
        // the way leaves the previous copy intact.
        const std::string unfinished = copyPath() + ".new";
        removeFile(unfinished);
        const bool complete = ValueFile(unfinished, ValueFile::Journal::without).write(values);
        if (!complete || std::rename(unfinished.c_str(), copyPath().c_str()) != 0) removeFile(unfinished);
    }

    // If writing fails, the game goes on with the values in memory.
    void write(const Values& these) {
        const bool written = file->write(these);
        // Only the first of several failures in a row is logged; a successful write clears
        // `behind`, and the next failure is logged again.
        if (!written && !behind) logLine("saved values are not written: " + file->problem());
        behind = !written;
    }

    void writeChanges() {
        // While the file is behind, the changes since the last write aren't enough, so all values
        // are written. That is also why the list can be cleared after a failure.
        if (!path.empty() && mayWrite) write(behind ? values : changed());
        changes.clear();
    }

    Values changed() const {
        Values now;
        // A key that was set several times appears once, with its latest value.
        for (const Change& change : changes) now[change.key] = values.at(change.key);
        return now;
    }

    // A missing key and a value of the other type both read as Kind{}, so getInt() of a saved text
    // gives 0.
    template <class Kind>
    Kind get(const std::string& key) const {
        const auto found = values.find(key);
        const Kind* value = found == values.end() ? nullptr : std::get_if<Kind>(&found->second);
        return value ? *value : Kind{};
    }

    void set(const std::string& key, Value value) {
        const auto found = values.find(key);
        // An empty `before` means that the key didn't exist, so undoing the change erases it.
        changes.push_back({key, found == values.end() ? std::nullopt : std::optional(found->second)});
        values[key] = std::move(value);
        if (openGroups == 0) writeChanges();
    }

    // Goes backwards, because a key may have changed repeatedly: after 1, 2, 3 the list holds 1
    // and 2, and restoring 2 and then 1 ends at the oldest value.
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

SavedValues::SavedValues() : store_(std::make_unique<Store>()) {}
SavedValues::~SavedValues() = default;

void SavedValues::open(const std::string& file) {
    close();
    if (file != ":memory:") store_->open(file);
}

void SavedValues::close() { store_ = std::make_unique<Store>(); }

bool SavedValues::canSave() const { return store_->mayWrite && !store_->behind; }

void SavedValues::backUp() { store_->backUp(); }

bool SavedValues::getBool(const std::string& key) const { return getInt(key) != 0; }
int SavedValues::getInt(const std::string& key) const { return store_->get<int>(key); }
std::string SavedValues::getText(const std::string& key) const { return store_->get<std::string>(key); }
int SavedValues::getCount(const std::string& key) const { return std::max(0, getInt(key)); }
int SavedValues::getIntWithin(const std::string& key, int lowest, int highest) const {
    return std::clamp(getInt(key), lowest, highest);
}
void SavedValues::setBool(const std::string& key, bool value) { store_->set(key, value ? 1 : 0); }
void SavedValues::setInt(const std::string& key, int value) { store_->set(key, value); }
void SavedValues::setText(const std::string& key, const std::string& value) { store_->set(key, value); }
int SavedValues::addInt(const std::string& key, int amount) {
    using Int = std::numeric_limits<int>;
    // 64 bits hold every such sum, so 2147483647 + 1 is clamped to 2147483647 instead of
    // overflowing.
    const std::int64_t sum = std::int64_t{getCount(key)} + amount;
    setInt(key, static_cast<int>(std::clamp<std::int64_t>(sum, Int::min(), Int::max())));
    return getInt(key);
}

// The group keeps a reference to the current Store, so open() and close(), which replace the
// Store, must not be called inside a transaction.
SavedValues::Group::Group(SavedValues& values) : store_(*values.store_), firstChange_(store_.changes.size()) {
    ++store_.openGroups;
}

SavedValues::Group::~Group() {
    if (!committed_) store_.undoChanges(firstChange_);
    --store_.openGroups;
}

void SavedValues::Group::commit() {
    committed_ = true;
    // An inner group's changes stay in the list, so that an outer group which isn't committed can
    // still undo them.
    if (store_.openGroups == 1) store_.writeChanges();
}

SavedValues& saved() {
    static SavedValues values;
    return values;
}

}  // namespace engine
