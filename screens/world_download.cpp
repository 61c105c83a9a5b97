/*
 * Runs one download at a time through the record `fetch`, whose world is 0 while nothing runs.
 * fetchWorld() fills the record and starts the transfer; on success unpackOn() unpacks into a
 * temporary folder, a portion per call, and then puts that folder in the place of the installed
 * one. Success and failure both end in endFetch(), which frees the record for the next world.
 */
#include "screens/world_download.h"

#include <cstdio>
#include <memory>

#include "core/game_state.h"
#include "core/publisher.h"
#include "engine/director.h"
#include "engine/download.h"
#include "engine/files.h"
#include "engine/platform.h"
#include "engine/saved_values.h"
#include "engine/text_format.h"
#include "screens/unpack.h"

namespace game {
namespace {

// Limits for a download. The pictures of five kitchens need much less.
constexpr std::uint64_t megabyte = 1 << 20;
constexpr std::uint64_t largestArchive = 256 * megabyte;
constexpr std::uint64_t largestWorld = 512 * megabyte;

struct Fetch {
    int world = 0;
    float percent = 0;
    std::string archive = {};
    std::string folder = {};  // replaces the installed one after everything has been unpacked
    std::unique_ptr<Unpacking> unpacking = {};
};
Fetch fetch;  // the running download

// The unpacking goes first, because it may still hold a file open in the folder that is removed
// next. After a successful rename the pictures have moved to another name, so they stay.
void endFetch() {
    fetch.unpacking.reset();
    removeFile(fetch.archive);
    removeFolder(fetch.folder);
    fetch = {};
}

void giveUp(const std::string& reason) {
    logLine("World " + std::to_string(fetch.world) + " was not fetched: " + reason);
    endFetch();
    saved().backUp();  // if the disk was full, earlier changes may still have to be written
}

void unpackOn() {
    const Unpacking::State state = fetch.unpacking->advance();
    if (state == Unpacking::State::goesOn) return director().post(unpackOn);
    if (state == Unpacking::State::failed) return giveUp("its archive cannot be unpacked");
    const std::string place = writablePath() + format("UnzipWorld%d", fetch.world);
    // rename() doesn't replace a folder that has files in it, so the old one has to go first.
    removeFolder(place);
    if (std::rename(fetch.folder.c_str(), place.c_str()) != 0) return giveUp("cannot write " + place);
    // Built before endFetch() clears the world's number. The flag is saved last, so that a newly
    // fetched world counts as installed only when its folder is in place.
    const std::string isHere = format("isLevel%dDownload", fetch.world);
    endFetch();
    saved().setBool(isHere, true);
}

}  // namespace

bool worldIsHere(int world) { return world == 1 || saved().getBool(format("isLevel%dDownload", world)); }

int worldBeingFetched() { return fetch.world; }

float fetchedPercent() { return fetch.percent; }

void fetchWorld(int world) {
    if (fetch.world != 0) return;
    fetch.world = world;
    const std::string name = format("World%d_Res.zip", world);
    fetch.archive = unfinishedName(writablePath() + name);
    fetch.folder = unfinishedName(writablePath() + format("UnzipWorld%d", world));
    download(addressAt(publisher().webHost, name), fetch.archive, largestArchive,
             {.onProgress =
                  [](double received, double total) {
                      if (total > 0) fetch.percent = static_cast<float>(100 * received / total);
                  },
              .onSuccess =
                  [] {
                      // The slash is needed because beginNext() joins the folder and the entry's
                      // name as they are.
                      fetch.unpacking = std::make_unique<Unpacking>(fetch.archive, fetch.folder + "/", largestWorld);
                      director().post(unpackOn);
                  },
              .onError = giveUp});
}

}  // namespace game
