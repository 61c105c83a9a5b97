/*
 * Downloads lists and pictures into files and hands the results to the pop-ups and the badge.
 * fetchEntries and fetchPicture both go through fetch, which limits the size and drops answers
 * whose asker has gone. A list is then read from its file and filtered entry by entry. Callers
 * learn of a failure through an empty list or `false`, while the reason goes to the log.
 */
#include "screens/unopened/web_service.h"

#include <rapidjson/document.h>

#include "core/admob_helper.h"
#include "core/publisher.h"
#include "engine/download.h"
#include "engine/files.h"
#include "engine/platform.h"
#include "engine/stand_ins/stand_ins.h"
#include "engine/view.h"

namespace game {
namespace {

// Limits that fetch passes to download: 256 << 10 is 262,144 and 4 << 20 is 4,194,304.
constexpr std::uint64_t largestDocument = 256 << 10;
constexpr std::uint64_t largestPicture = 4 << 20;

// Data from other addresses could have been changed on the way.
bool trusted(const std::string& address) {
    // The second test admits the configured service itself, even if its own address doesn't begin
    // with https.
    return address.starts_with("https://") || address.starts_with(addressAt(publisher().webService, ""));
}

std::string textIn(const rapidjson::Value& entry, const std::string& key) {
    const auto member = entry.FindMember(key.c_str());
    // A missing member and one that isn't a string both give an empty text, which entriesIn takes
    // for a missing name.
    if (member == entry.MemberEnd() || !member->value.IsString()) return {};
    return {member->value.GetString(), member->value.GetStringLength()};
}

std::vector<WebEntry> entriesIn(const std::string& document, const WebList& list) {
    rapidjson::Document read;
    // The iterative parser can't overflow the stack, however deeply the document is nested.
    read.Parse<rapidjson::kParseIterativeFlag>(document.data(), document.size());
    // A document of another shape gives an empty list, the same as a failed download.
    if (read.HasParseError() || !read.IsObject()) return {};
    const auto written = read.FindMember(list.entries.c_str());
    if (written == read.MemberEnd() || !written->value.IsArray()) return {};

    std::vector<WebEntry> entries;
    for (const auto& each : written->value.GetArray()) {
        // Counts the accepted entries, so those that are skipped don't use up places.
        if (entries.size() == maxWebEntries) break;
        if (!each.IsObject()) continue;
        const WebEntry entry{textIn(each, list.picture), textIn(each, "ituneslink"), textIn(each, list.name)};
        // A name is required only if the list asks for one: RingAlert_MoreGame asks for "appname",
        // while RingAlert and NewGameBadge ask for none.
        const bool named = list.name.empty() || !entry.name.empty();
        if (named && trusted(entry.picture) && trusted(entry.link)) entries.push_back(entry);
    }
    return entries;
}

}  // namespace

bool WebService::reachable() { return !publisher().webService.empty() && AdmobHelper::isInternetConnected(); }

void WebService::fetch(const std::string& address, const std::string& toFile, std::uint64_t largest,
                       std::function<void(bool)> then) {
    // The callers' functions hold a plain `this`, and web_ is a member of the same object. The
    // weak pointer expires with it, so an answer that comes after a pop-up has closed isn't passed
    // to a destroyed object.
    const auto answer = [asker = std::weak_ptr(asker_), then = std::move(then)](bool arrived) {
        if (!asker.expired()) then(arrived);
    };
    download(address, toFile, largest,
             {.onProgress = nullptr,
              .onSuccess =
                  [=] {
                      // Must come before the answer, which may show the file at once: a picture
                      // remembered under this name would be the old one.
                      forgetPicture(toFile);
                      answer(true);
                  },
              .onError =
                  [=](const std::string& reason) {
                      logLine("onHttpRequestCompleted - Response failed");
                      logLine("onHttpRequestCompleted - Error buffer: " + reason);
                      answer(false);
                  }});
}

void WebService::fetchEntries(const WebList& list, std::function<void(const std::vector<WebEntry>&)> then) {
    const std::string address = addressAt(publisher().webService, "webservice/api/" + list.document + "/74");
    const std::string file = writablePath() + list.file;
    fetch(address, file, largestDocument, [=](bool arrived) {
        // A file that can't be read counts as an empty text, which doesn't parse and so gives no
        // entries.
        then(arrived ? entriesIn(readFile(file).value_or(""), list) : std::vector<WebEntry>());
    });
}

void WebService::fetchPicture(const std::string& address, const std::string& toFile, std::function<void(bool)> then) {
    // A download can succeed and still bring something other than a picture. The caller then gets
    // `false`, as for a failed download.
    fetch(address, toFile, largestPicture, [=](bool arrived) { then(arrived && isPicture(toFile)); });
}

}  // namespace game
