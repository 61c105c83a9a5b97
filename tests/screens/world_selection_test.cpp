#include "screens/world_selection.h"

#include <gtest/gtest.h>
#include <sys/stat.h>
#include <zip.h>

#include <chrono>
#include <thread>

#include "core/publisher.h"
#include "engine/download.h"
#include "engine/files.h"
#include "engine/text_format.h"
#include "popups/all_alert.h"
#include "screens/register_screens.h"
#include "screens/unpack.h"
#include "screens/world_download.h"
#include "tests/engine/loopback.h"
#include "tests/engine/own_folder.h"
#include "tests/harness/play.h"

namespace game {
namespace {

// For a link, data holds the path that it points to.
struct Entry {
    std::string name;
    std::string data;
    bool link = false;
};

// Replaces any archive already there. libzip doesn't copy the buffers and reads them in zip_close,
// so the entries must live until then.
void writeArchive(const std::string& file, const std::vector<Entry>& entries) {
    zip_t* archive = zip_open(file.c_str(), ZIP_CREATE | ZIP_TRUNCATE, nullptr);
    for (const Entry& entry : entries) {
        zip_source_t* data = zip_source_buffer(archive, entry.data.data(), entry.data.size(), 0);
        const auto index = static_cast<zip_uint64_t>(zip_file_add(archive, entry.name.c_str(), data, 0));
        // Stored without compression, so the data stands in the file byte for byte; the damaged
        // case below searches for it.
        zip_set_file_compression(archive, index, ZIP_CM_STORE, 0);
        // The upper 16 bits of the attributes carry the Unix file mode, which marks the entry as a
        // symbolic link.
        if (entry.link) zip_file_set_external_attributes(archive, index, 0, ZIP_OPSYS_UNIX, (S_IFLNK | 0777U) << 16);
    }
    ASSERT_EQ(zip_close(archive), 0);
}

struct WorldChoice : testing::Test {
    Play play;
    engine::OwnFolder host;
    engine::OwnFolder device;
    // Initialised before the constructor's body changes the path, so the destructor can put the
    // old one back.
    std::string formerPath = writablePath();

    WorldChoice() {
        registerScreens();
        // One level below the device folder, so a file that climbs out of the writable path shows
        // up beside inner/ and can be counted.
        setWritablePath(device.path + "inner/");
        createDirectory(writablePath());
        publisher().webHost = "file://" + host.path;
        // 5 * 25 = 125 keys, just enough to open world 2.
        for (int restaurant = 1; restaurant <= 5; ++restaurant) {
            saved().setInt(format("KeyValue%d_%d", 1, restaurant), 25);
        }
        saved().setBool("IsShowWorldDoneAlert1", true);
    }
    ~WorldChoice() override { setWritablePath(formerPath); }

    // One swipe to the left brings world 2 to the middle; the 0.4 seconds let it settle before the
    // tap.
    void enterWorld2() {
        state().WorldNo = 1;  // the screen first shows the player's current world
        play.open(std::make_unique<World_Selection>());
        play.drag({900, 100}, {600, 100});
        play.pass(0.4);
        play.tap(play.find("world_2.png"));
    }
    void untilFetched() {
        // The fetch needs real time as well as frames, hence the sleep. The limit of 5000 rounds
        // turns a stuck fetch into a failure instead of a hang.
        for (int i = 0; i < 5000 && worldBeingFetched() != 0; ++i) {
            play.frame();
            std::this_thread::sleep_for(std::chrono::milliseconds(1));
        }
        ASSERT_EQ(worldBeingFetched(), 0);
    }
};

TEST_F(WorldChoice, AWorldOpensWithThe125thKeyOfTheOneBefore) {
    // 4 * 25 + 24 = 124, one key short.
    saved().setInt("KeyValue1_5", 24);
    enterWorld2();
    EXPECT_TRUE(play.find("world_2_1.png"));
    EXPECT_EQ(state().AlertNo, WorldLockAlert);

    saved().setInt("KeyValue1_5", 25);
    // Without a connection, an open world answers with the internet alert instead of starting a
    // fetch, which tells it apart from a locked one.
    play.activity->connected = false;
    enterWorld2();
    EXPECT_FALSE(play.find("world_2_1.png"));
    EXPECT_EQ(state().AlertNo, InternetCheckAlert);
}

TEST_F(WorldChoice, EachOpenWorldShowsItsOwnCoins) {
    for (int world = 1; world <= 3; ++world) saved().setInt(format("WorldTotalCoin%d", world), 1110 + world);
    play.open(std::make_unique<World_Selection>());
    EXPECT_TRUE(play.find("1111") && play.find("coin_1.png"));
    EXPECT_TRUE(play.find("1112") && play.find("coin_2.png"));
    EXPECT_FALSE(play.find("1113")) << "world 3 is locked";
}

TEST_F(WorldChoice, ATapWhileItSettlesLeavesNoWorldBetweenTwo) {
    // Taps at two moments before the swipe has settled, each in a different place. World 2 must
    // still end at 512, the middle of the 1024 wide screen.
    for (const auto& [seconds, at] : {std::pair{0.05, Point{512, 20}}, {0.1, {900, 100}}}) {
        play.open(std::make_unique<World_Selection>());
        play.drag({900, 100}, {600, 100});
        play.pass(seconds);
        play.tap(at);
        play.pass(0.4);
        const Node* world = play.find("world_2.png");
        EXPECT_FLOAT_EQ(world->parent()->toWorld(world->position).x, 512);
    }
}

TEST_F(WorldChoice, FetchesAWorldOnceAndThenOpensIt) {
    // Many small entries and one large one, so that unpacking has enough work to spread over
    // several frames. The index goes on the end of each name to keep them distinct.
    std::vector<Entry> entries(40, {"World2_Res/pizza/pz_tray.png", "tray"});
    for (std::size_t i = 0; i < entries.size(); ++i) entries[i].name += std::to_string(i);
    entries.push_back({"World2_Res/taco/upgrade/item_1.png", std::string(300000, 'x')});
    writeArchive(host.path + "World2_Res.zip", entries);
    const std::string folder = writablePath() + "UnzipWorld2/";
    enterWorld2();
    EXPECT_TRUE(play.find("world_progressbar_text.png"));
    int framesOfUnpacking = 0;
    // Used instead of untilFetched() because every frame is checked: until the fetch ends, neither
    // the world nor its folder may appear.
    for (int i = 0; i < 5000 && worldBeingFetched() != 0; ++i) {
        EXPECT_FALSE(worldIsHere(2) || engine::directoryExists(folder)) << "half a world";
        // At 100 percent the download is complete, so the frames still counted here belong to
        // unpacking.
        framesOfUnpacking += fetchedPercent() >= 100;
        play.frame();
    }
    EXPECT_GT(framesOfUnpacking, 5);
    EXPECT_TRUE(worldIsHere(2));
    EXPECT_EQ(readFile(folder + entries.back().name), entries.back().data);
    EXPECT_EQ(engine::filesIn(writablePath()), std::vector<std::string>{"UnzipWorld2"}) << "the archive isn't kept";
    play.pass(2);
    EXPECT_FALSE(play.find("world_progressbar_text.png"));
    play.tap(play.find("world_2.png"));
    play.pass(0.6);
    EXPECT_TRUE(play.find("wa2_bg_1.png"));

    saved().setBool("isLevel2Download", false);  // the saved values were lost, but not the pictures
    enterWorld2();
    untilFetched();
    EXPECT_TRUE(worldIsHere(2));
}

TEST_F(WorldChoice, WhileAWorldComesTheOthersCanBePlayed) {
    const engine::Loopback slow;  // accepts the connection and never answers
    publisher().webHost = slow.address;
    enterWorld2();
    play.tap(play.find("world_2.png"));
    play.drag({300, 100}, {600, 100});
    play.pass(0.4);
    play.tap(play.find("world_1.png"));
    play.pass(0.6);
    EXPECT_TRUE(play.find("wa1_bg_1.png"));
    EXPECT_EQ(worldBeingFetched(), 2);

    // Opens the screen anew at world 3, where the progress of the fetch must still be shown.
    state().WorldNo = 3;
    play.open(std::make_unique<World_Selection>());
    EXPECT_TRUE(play.find("world_progressbar_text.png"));
    play.tap(play.find("world_3.png"));
    // The fetch ends while the lock alert is open. Its own alert has to wait until that one is
    // closed.
    cancelDownloads();
    EXPECT_EQ(worldBeingFetched(), 0);
    play.pass(1);
    EXPECT_EQ(state().AlertNo, WorldLockAlert);  // World 3 is still locked
    play.tap(play.find("alert_close.png"));
    play.pass(1);
    EXPECT_EQ(state().AlertNo, InternetCheckAlert);
    EXPECT_FALSE(play.find("world_progressbar_text.png"));
}

TEST_F(WorldChoice, ABadArchiveFailsAndWritesNothingOutside) {
    // In turn: climbing out with dots, the same from inside the folder, an absolute path, a
    // backslash, a path through a link, a damaged file, a file used as a folder, and no archive at
    // all.
    const std::vector<Entry> archives[] = {{{"World2_Res/ok.png", "ok"}, {"../../out.png", "x"}},
                                           {{"World2_Res/../../../out.png", "x"}},
                                           {{device.path + "out.png", "x"}},
                                           {{"World2_Res\\out.png", "x"}},
                                           {{"World2_Res/link", device.path, true}, {"World2_Res/link/out.png", "x"}},
                                           {{"World2_Res/damaged.png", "damaged"}},
                                           {{"World2_Res/ok.png", "ok"}, {"World2_Res/ok.png/under_a_file.png", "x"}},
                                           {}};
    for (const auto& entries : archives) {
        const std::string file = host.path + "World2_Res.zip";
        std::filesystem::remove(file);
        if (!entries.empty()) {
            writeArchive(file, entries);
            std::string bytes = *readFile(file);
            // The stored data is followed directly by the next zip record, which begins with PK,
            // so this finds the contents and not the name. Changing one byte breaks the checksum;
            // the other archives lack the text and stay as they are.
            const auto damaged = bytes.rfind("damagedPK");
            if (damaged != std::string::npos) bytes[damaged] = 'D';
            ASSERT_TRUE(writeFile(file, bytes));
        }
        SCOPED_TRACE(entries.empty() ? "no archive" : entries.back().name);
        enterWorld2();
        untilFetched();
        play.frame();
        EXPECT_FALSE(worldIsHere(2));
        EXPECT_FALSE(play.find("world_progressbar_text.png"));
        EXPECT_TRUE(play.find("world_selection_download.png"));
        EXPECT_EQ(state().AlertNo, InternetCheckAlert);
        // The one entry is inner/ itself, so nothing was written beside it.
        EXPECT_EQ(std::distance(std::filesystem::directory_iterator(device.path), {}), 1);
        EXPECT_EQ(engine::filesIn(writablePath()), std::vector<std::string>()) << "nothing fills the disk";
    }
}

TEST_F(WorldChoice, AnArchiveThatUnpacksToTooMuchIsRefusedAsAWhole) {
    writeArchive(host.path + "some.zip", {{"first.png", "1234"}, {"second.png", "5678"}});
    // The two files hold 4 + 4 = 8 bytes, one over the limit of 7. The first would fit alone, yet
    // it must not be written either.
    EXPECT_EQ(Unpacking(host.path + "some.zip", device.path, 7).advance(), Unpacking::State::failed);
    EXPECT_FALSE(fileExists(device.path + "first.png"));
    EXPECT_EQ(Unpacking(host.path + "some.zip", device.path, 8).advance(), Unpacking::State::done);
    EXPECT_EQ(readFile(device.path + "second.png"), "5678");

    std::filesystem::remove(device.path + "second.png");
    // Every write to /dev/full fails for lack of space. The earlier second.png is removed first
    // because a link can't be created over an existing file.
    std::filesystem::create_symlink("/dev/full", device.path + "second.png");
    EXPECT_EQ(Unpacking(host.path + "some.zip", device.path, 8).advance(), Unpacking::State::failed) << "a full disk";
}

}  // namespace
}  // namespace game
