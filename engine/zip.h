// Reads the entries of a zip archive in small pieces.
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
    bool opened() const;  // false if the file is no archive or has far too many entries

    struct Entry {
        std::string name;  // ends with "/" if the entry is a folder
        bool isLink = false;
        std::uint64_t size = 0;  // in bytes, when unpacked
    };
    const std::vector<Entry>& entries() const { return entries_; }  // in the order of the archive

    void begin(std::size_t entry);      // the next read() starts here
    std::optional<std::string> read();  // the next piece, empty at the end; nullopt if the entry is damaged

private:
    struct Archive;
    std::unique_ptr<Archive> archive_;
    std::vector<Entry> entries_;
};

}  // namespace engine
