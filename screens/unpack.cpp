#include "screens/unpack.h"

#include <algorithm>
#include <filesystem>

#include "core/engine_names.h"
#include "engine/files.h"
#include "engine/zip.h"

namespace game {
namespace {

bool staysInside(const ZipReader::Entry& entry) {
    const std::filesystem::path path = entry.name;
    return !entry.isLink && !path.empty() && !path.is_absolute() && entry.name.find('\\') == std::string::npos &&
           std::ranges::find(path, "..") == path.end();
}

bool unpackEntry(const ZipReader& zip, const std::string& name, const std::string& folder) {
    const std::string path = folder + name;
    if (name.ends_with('/')) return createDirectory(path);
    const auto data = zip.data(name);
    return data && createDirectory(path.substr(0, path.rfind('/') + 1)) && writeFile(path, *data);
}

}  // namespace

bool unpackArchive(const std::string& archive, const std::string& folder) {
    const ZipReader zip(archive);
    return zip.opened() && !zip.entries().empty() && std::ranges::all_of(zip.entries(), staysInside) &&
           std::ranges::all_of(zip.entries(), [&](const auto& entry) { return unpackEntry(zip, entry.name, folder); });
}

}  // namespace game
