// Bools and whole numbers kept by key across runs. Reads come from memory; a write is in the database when it returns.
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

    bool getBool(const std::string& key) const;  // never written: false
    int getInt(const std::string& key) const;    // never written: 0
    // A count that sizes an array or indexes a table, brought into its range; nothing is written back.
    int getIntWithin(const std::string& key, int lowest, int highest) const;
    void setBool(const std::string& key, bool value);
    void setInt(const std::string& key, int value);
    int addInt(const std::string& key, int amount);  // answers the sum, which ends where an int does

    // What belongs together is written together or not at all. Groups may stand inside each other.
    template <std::invocable Write>
    void together(Write write) {
        Group group(*this);
        write();
        group.commit();
    }

private:
    class Group {
    public:
        explicit Group(SavedValues& values);
        ~Group();  // without commit: nothing of it is kept
        void commit();

    private:
        SavedValues& values_;
        std::size_t firstChange_;
        bool committed_ = false;
    };

    struct Database;
    std::unique_ptr<Database> database_;
};

SavedValues& saved();

}  // namespace engine
