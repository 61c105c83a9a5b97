#include "engine/zip.h"

#include <sys/stat.h>
#include <zip.h>

#include <array>

namespace engine {

struct ZipReader::Archive {
    zip_t* zip = nullptr;
    ~Archive() {
        if (zip) zip_discard(zip);
    }
};

namespace {

bool entryIsLink(zip_t* zip, zip_uint64_t index) {
    zip_uint8_t system = 0;
    zip_uint32_t attributes = 0;
    zip_file_get_external_attributes(zip, index, 0, &system, &attributes);
    return system == ZIP_OPSYS_UNIX && S_ISLNK(attributes >> 16);
}

}  // namespace

ZipReader::ZipReader(const std::string& file) : archive_(std::make_unique<Archive>()) {
    archive_->zip = zip_open(file.c_str(), ZIP_RDONLY, nullptr);
    if (!archive_->zip) return;
    const zip_int64_t count = zip_get_num_entries(archive_->zip, 0);
    for (zip_int64_t i = 0; i < count; ++i) {
        const auto index = static_cast<zip_uint64_t>(i);
        if (const char* name = zip_get_name(archive_->zip, index, 0)) {
            entries_.push_back({name, entryIsLink(archive_->zip, index)});
        }
    }
}

ZipReader::~ZipReader() = default;

bool ZipReader::opened() const { return archive_->zip != nullptr; }

std::optional<std::string> ZipReader::data(const std::string& name) const {
    zip_file_t* file = opened() ? zip_fopen(archive_->zip, name.c_str(), 0) : nullptr;
    if (!file) return std::nullopt;
    std::string all;
    std::array<char, 65536> part;
    zip_int64_t length;
    while ((length = zip_fread(file, part.data(), part.size())) > 0)
        all.append(part.data(), static_cast<std::size_t>(length));
    const bool whole = zip_fclose(file) == 0 && length == 0;
    return whole ? std::optional(std::move(all)) : std::nullopt;
}

}  // namespace engine
