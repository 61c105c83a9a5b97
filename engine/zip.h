// Reads a zip archive entry by entry, and each of them piece by piece.
#pragma once

#include <cstdint>
#include <memory>
#include <optional>
#include <string>
#include <vector>

namespace engine {

class ZipReader {
public:
    explicit ZipReader(const std::string& file);
    ~ZipReader();
    bool opened() const;  // false for what is no archive, or one with far too many entries

    struct Entry {
        std::string name;  // folders end with "/"
        bool isLink = false;
        std::uint64_t size = 0;  // unpacked
    };
    const std::vector<Entry>& entries() const { return entries_; }  // in the archive's order

    void begin(std::size_t entry);      // to read this one
    std::optional<std::string> read();  // the next piece, empty at the end; none where it is damaged or too long

private:
    struct Archive;
    std::unique_ptr<Archive> archive_;
    std::vector<Entry> entries_;
};

}  // namespace engine
