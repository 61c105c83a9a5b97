#include "screens/world_download.h"

#include "core/game_state.h"
#include "core/settings.h"
#include "engine/download.h"
#include "engine/files.h"
#include "engine/platform.h"
#include "engine/saved_values.h"
#include "engine/text_format.h"
#include "screens/unpack.h"

namespace game {
namespace {

int fetchedWorld = 0;

std::string addressOf(const std::string& archive) {
    const std::string& host = settings().webHost;
    return host + (host.ends_with('/') ? "" : "/") + archive;
}

void unpackWorld(int world, const std::string& archive) {
    if (unpackArchive(archive, writablePath() + format("UnzipWorld%d/", world))) {
        saved().setBool(format("isLevel%dDownload", world), true);
    } else {
        logLine("The archive of world " + std::to_string(world) + " cannot be unpacked");
    }
}

}  // namespace

bool worldIsHere(int world) { return world == 1 || saved().getBool(format("isLevel%dDownload", world)); }

int worldBeingFetched() { return downloading() ? fetchedWorld : 0; }

void fetchWorld(int world) {
    if (worldBeingFetched() != 0) return;
    fetchedWorld = world;
    const std::string name = format("World%d_Res.zip", world);
    const std::string archive = writablePath() + name;
    download(addressOf(name), archive,
             {.onProgress = {},
              .onSuccess =
                  [world, archive] {
                      fetchedWorld = 0;
                      unpackWorld(world, archive);
                  },
              .onError =
                  [world](const std::string& reason) {
                      fetchedWorld = 0;
                      logLine("World " + std::to_string(world) + " was not fetched: " + reason);
                  }});
}

}  // namespace game
