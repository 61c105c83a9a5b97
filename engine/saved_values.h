// Bools, integers and texts that are saved by key. Values are read from memory, and every change is written to the
// database at once.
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

    void open(const std::string& file);  // ":memory:" saves nothing
    void close();
    void backUp();         // makes a backup copy, which is loaded if the file is damaged
    bool canSave() const;  // false if changes can't be saved, for example because the disk is full

    bool getBool(const std::string& key) const;  // false if it was never written
    int getInt(const std::string& key) const;    // 0 if it was never written
    std::string getText(const std::string& key) const;
    int getCount(const std::string& key) const;  // a negative number reads as 0
    // The value, clamped to lowest..highest, so that a damaged file can't cause an invalid array size or index.
    int getIntWithin(const std::string& key, int lowest, int highest) const;
    void setBool(const std::string& key, bool value);
    void setInt(const std::string& key, int value);
    void setText(const std::string& key, const std::string& value);
    int addInt(const std::string& key, int amount);  // adds to getCount(); returns the sum, within the range of int

    // Writes all changes that the function makes, or none of them. Calls can be nested.
    template <std::invocable Write>
    void transaction(Write write) {
        Group group(*this);
        write();
        group.commit();
    }

private:
    struct Store;
    class Group {
    public:
        explicit Group(SavedValues& values);
        ~Group();  // without a commit, undoes the changes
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
