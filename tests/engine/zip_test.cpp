/*
 * Builds archives with libzip, damages some of their bytes and checks what ZipReader lists, reads
 * and refuses. Entries are addressed by their index in the directory, and content comes in pieces
 * after begin.
 */
#include "engine/zip.h"

#include <gtest/gtest.h>
#include <sys/stat.h>
#include <zip.h>

#include "engine/files.h"
#include "tests/engine/own_folder.h"

namespace engine {
namespace {

// An empty piece marks the proper end of an entry. No piece at all means that it is damaged, and
// then what was read so far is dropped.
std::optional<std::string> wholeEntry(ZipReader& reader, std::size_t entry) {
    std::string whole;
    reader.begin(entry);
    while (const auto piece = reader.read()) {
        if (piece->empty()) return whole;
        whole += *piece;
    }
    return std::nullopt;
}

TEST(Zip, ListsEntriesInOrderAndTellsDamagedOnes) {
    const OwnFolder folder;
    const std::string file = folder.path + "world.zip";
    const std::string picture(5000, 'p');
    zip_t* writing = zip_open(file.c_str(), ZIP_CREATE, nullptr);
    ASSERT_NE(writing, nullptr);
    zip_dir_add(writing, "nachos", 0);
    const auto put = [&](const char* name, const std::string& data) {
        const zip_int64_t index =
            zip_file_add(writing, name, zip_source_buffer(writing, data.data(), data.size(), 0), 0);
        // Stored without compression, the content can be found and changed in the finished file.
        zip_set_file_compression(writing, static_cast<zip_uint64_t>(index), ZIP_CM_STORE, 0);
        return static_cast<zip_uint64_t>(index);
    };
    const std::string target = "/etc/passwd";
    const std::string other = "chips";
    put("nachos/na_tray.png", picture);
    // The upper 16 bits of the attributes hold the Unix file mode, which marks the entry as a
    // link.
    zip_file_set_external_attributes(writing, put("nachos/link", target), 0, ZIP_OPSYS_UNIX, (S_IFLNK | 0777u) << 16);
    put("nachos/na_chips.png", other);
    ASSERT_EQ(zip_close(writing), 0);

    std::string bytes = *readFile(file);
    // Changes one byte in the middle of the picture. Its length still fits, but its checksum
    // doesn't.
    bytes[bytes.find("ppp") + 100] = 'q';
    ASSERT_TRUE(writeFile(file, bytes));

    ZipReader reader(file);
    ASSERT_TRUE(reader.opened());
    std::vector<std::string> names;
    for (const ZipReader::Entry& entry : reader.entries()) names.push_back(entry.name + (entry.isLink ? " ->" : ""));
    EXPECT_EQ(names,
              (std::vector<std::string>{"nachos/", "nachos/na_tray.png", "nachos/link ->", "nachos/na_chips.png"}));
    // The damage to entry 1 must not affect the others, and entries can be read out of order.
    EXPECT_EQ(wholeEntry(reader, 3), "chips");
    EXPECT_EQ(wholeEntry(reader, 1), std::nullopt);
    EXPECT_EQ(reader.entries()[3].size, 5U);

    // Finds the last record of the central directory. The low byte of the uncompressed size is at
    // offset 24, so the five bytes of "chips" are now listed as 3.
    const std::size_t listed = bytes.rfind("PK\1\2");
    bytes[listed + 24] = 3;  // understates the size of the last entry
    ASSERT_TRUE(writeFile(file, bytes));
    ZipReader understated(file);
    understated.begin(3);
    EXPECT_EQ(understated.read(), std::nullopt);

    ASSERT_TRUE(writeFile(file, "no archive"));
    EXPECT_FALSE(ZipReader(file).opened());
}

TEST(Zip, RefusesAnArchiveWhoseDirectoryIsTooLarge) {
    const OwnFolder folder;
    const std::string longName(5000, 'n');
    // The names alone take about 0.5 MB for 100 entries and 1.5 MB for 300; the limit lies in
    // between.
    for (const auto& [entries, opens] : {std::pair{100, true}, {300, false}}) {
        const std::string file = folder.path + std::to_string(entries);
        zip_t* writing = zip_open(file.c_str(), ZIP_CREATE, nullptr);
        for (int i = 0; i < entries; ++i) zip_dir_add(writing, (longName + std::to_string(i)).c_str(), 0);
        ASSERT_EQ(zip_close(writing), 0);
        EXPECT_EQ(ZipReader(file).opened(), opens) << entries;
    }
}

}  // namespace
}  // namespace engine
