/*
 * Checks the list of entries before the first byte is written, then copies the files out in small
 * steps. A call of advance() makes up to 16 steps; a step opens the next entry, writes one piece
 * or closes a finished file. A failure is final, since steps are made only while the state is
 * goesOn.
 */
#include "screens/unpack.h"

#include <algorithm>
#include <filesystem>

#include "engine/files.h"

namespace game {
namespace {

constexpr int stepsInAFrame = 16;  // takes a few milliseconds on a slow phone

bool staysInside(const ZipReader::Entry& entry) {
    const std::filesystem::path path = entry.name;
    return !entry.isLink && !path.empty() && !path.is_absolute() && entry.name.find('\\') == std::string::npos &&
           std::ranges::find(path, "..") == path.end();
}

// Compares before it subtracts, so the unsigned room can't wrap: with room 10 and sizes 6 and 5, 4
// is left and the 5 is refused.
bool fit(const std::vector<ZipReader::Entry>& entries, std::uint64_t room) {
    return std::ranges::all_of(entries, [&](const auto& entry) {
        if (entry.size > room) return false;
        room -= entry.size;
        return true;
    });
}

}  // namespace

Unpacking::Unpacking(const std::string& archive, std::string folder, std::uint64_t largest)
    : zip_(archive), folder_(std::move(folder)) {
    const auto& entries = zip_.entries();
    if (entries.empty() || !std::ranges::all_of(entries, staysInside) || !fit(entries, largest)) state_ = State::failed;
}

Unpacking::State Unpacking::advance() {
    for (int i = 0; i < stepsInAFrame && state_ == State::goesOn; ++i) state_ = step();
    return state_;
}

Unpacking::State Unpacking::step() {
    if (!output_.is_open()) return next_ == zip_.entries().size() ? State::done : beginNext();
    const auto piece = zip_.read();
    if (!piece) return State::failed;
    if (piece->empty()) {
        output_.close();
    } else {
        output_.write(piece->data(), static_cast<std::streamsize>(piece->size()));
    }
    // Closing flushes the last buffered bytes, so a full disk may show itself only here.
    return output_ ? State::goesOn : State::failed;
}

Unpacking::State Unpacking::beginNext() {
    const std::string path = folder_ + zip_.entries()[next_].name;
    zip_.begin(next_++);
    if (!createDirectory(path.substr(0, path.rfind('/') + 1))) return State::failed;
    // A name that ends in a slash is a folder, already made above; output_ stays closed and the
    // next step moves on to the next entry.
    if (!path.ends_with('/')) output_.open(path, std::ios::binary | std::ios::trunc);
    return output_ ? State::goesOn : State::failed;
}

}  // namespace game
