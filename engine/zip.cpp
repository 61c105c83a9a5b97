#include "engine/zip.h"

#include <sys/stat.h>
#include <zip.h>

#include <algorithm>
#include <fstream>

namespace engine {

struct ZipReader::Archive {
    zip_t* zip = nullptr;
    zip_file_t* file = nullptr;  // the entry that is being read
    std::uint64_t left = 0;      // remaining bytes of the entry, according to the directory

    ~Archive() {
        closeFile();
        if (zip) zip_discard(zip);
    }
    void closeFile() {
        if (file) zip_fclose(file);
        file = nullptr;
    }
};

namespace {

constexpr std::size_t pieceSize = 65536;
constexpr std::uint32_t largestDirectory = 1 << 20;  // bytes; enough for thousands of pictures

// libzip reads the whole directory of an archive when it opens it. With millions of entries that takes most of a
// minute, so this checks the directory's size first, in the record at the end of the archive.
bool hasSmallDirectory(const std::string& file) {
    constexpr std::streamoff endRecord = 22, longestComment = 65535, locator = 20;
    std::ifstream archive(file, std::ios::binary | std::ios::ate);
    const std::streamoff length = archive.tellg();
    if (length < endRecord) return false;
    std::string end(static_cast<std::size_t>(std::min(length, locator + endRecord + longestComment)), '\0');
    archive.seekg(-static_cast<std::streamoff>(end.size()), std::ios::end);
    archive.read(end.data(), static_cast<std::streamsize>(end.size()));

    const std::size_t record = end.find("PK\5\6");
    const bool isOnlyOne = record != std::string::npos && end.find("PK\5\6", record + 1) == std::string::npos;
    const bool needs64Bits = end.find("PK\6\7") != std::string::npos;  // only archives above the allowed size do
    if (!isOnlyOne || needs64Bits || end.size() - record < endRecord) return false;
    const auto number = [&](std::size_t at) {
        std::uint32_t value = 0;
        for (std::size_t i = 4; i-- > 0;) value = value << 8 | static_cast<unsigned char>(end[record + at + i]);
        return value;
    };
    const std::uint32_t size = number(12), start = number(16);
    // The size is true only if the directory ends where the record begins.
    const auto recordStart = static_cast<std::uint64_t>(length) - end.size() + record;
    return size <= largestDirectory && std::uint64_t{start} + size == recordStart;
}

ZipReader::Entry entryOf(zip_t* zip, zip_uint64_t index) {
    zip_stat_t about;
    if (zip_stat_index(zip, index, 0, &about) != 0) return {};
    zip_uint8_t system = 0;
    zip_uint32_t attributes = 0;
    zip_file_get_external_attributes(zip, index, 0, &system, &attributes);
    return {about.name, system == ZIP_OPSYS_UNIX && S_ISLNK(attributes >> 16), about.size};
}

}  // namespace

ZipReader::ZipReader(const std::string& file) : archive_(std::make_unique<Archive>()) {
    if (!hasSmallDirectory(file)) return;
    archive_->zip = zip_open(file.c_str(), ZIP_RDONLY, nullptr);
    if (!archive_->zip) return;
    const auto count = static_cast<zip_uint64_t>(zip_get_num_entries(archive_->zip, 0));
    for (zip_uint64_t i = 0; i < count; ++i) entries_.push_back(entryOf(archive_->zip, i));
}

ZipReader::~ZipReader() = default;

bool ZipReader::opened() const { return archive_->zip != nullptr; }

void ZipReader::begin(std::size_t entry) {
    archive_->closeFile();
    archive_->file = zip_fopen_index(archive_->zip, entry, 0);
    archive_->left = entries_.at(entry).size;
}

std::optional<std::string> ZipReader::read() {
    std::string piece(pieceSize, '\0');
    const zip_int64_t length = archive_->file ? zip_fread(archive_->file, piece.data(), piece.size()) : -1;
    if (length < 0 || static_cast<std::uint64_t>(length) > archive_->left) return std::nullopt;
    archive_->left -= static_cast<std::uint64_t>(length);
    piece.resize(static_cast<std::size_t>(length));
    return piece;
}

}  // namespace engine
