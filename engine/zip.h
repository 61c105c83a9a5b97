// Reads a zip archive entry by entry.
#pragma once

#include <memory>
#include <optional>
#include <string>
#include <vector>

namespace engine {

class ZipReader {
public:
    explicit ZipReader(const std::string& file);
    ~ZipReader();
    bool opened() const;

    struct Entry {
        std::string name;  // folders end with "/"
        bool isLink = false;
    };
    const std::vector<Entry>& entries() const { return entries_; }   // in the archive's order
    std::optional<std::string> data(const std::string& name) const;  // none where it cannot be read

private:
    struct Archive;
    std::unique_ptr<Archive> archive_;
    std::vector<Entry> entries_;
};

}  // namespace engine
