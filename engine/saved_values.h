// Bools, whole numbers and texts kept by key across runs. Reads come from memory; a write is in the database when it
// returns.
#pragma once

#include <concepts>
#include <cstddef>
#include <memory>
#include <string>

namespace engine {

class SavedValues {
public:
    SavedValues();
    ~SavedValues();

    void open(const std::string& file);  // ":memory:" for a store that nobody keeps
    void close();
    void secure();      // makes a copy, which stands in for the saved values when they are damaged
    bool kept() const;  // false: what was written last would be lost at the end, for the disk is full or the like

    bool getBool(const std::string& key) const;  // never written: false
    int getInt(const std::string& key) const;    // never written: 0
    std::string getText(const std::string& key) const;
    int getCount(const std::string& key) const;  // of things, so from 0
    // A count that sizes an array or indexes a table, brought into its range; nothing is written back.
    int getIntWithin(const std::string& key, int lowest, int highest) const;
    void setBool(const std::string& key, bool value);
    void setInt(const std::string& key, int value);
    void setText(const std::string& key, const std::string& value);
    int addInt(const std::string& key, int amount);  // to a count; answers the sum, which ends where an int does

    // What belongs together is written together or not at all. Groups may stand inside each other.
    template <std::invocable Write>
    void together(Write write) {
        Group group(*this);
        write();
        group.commit();
    }

private:
    struct Store;
    class Group {
    public:
        explicit Group(SavedValues& values);
        ~Group();  // without commit: nothing of it is kept
        void commit();

    private:
        Store& store_;
        std::size_t firstChange_;
        bool committed_ = false;
    };

    std::unique_ptr<Store> store_;
};

SavedValues& saved();

}  // namespace engine
