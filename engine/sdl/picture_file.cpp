#include "engine/sdl/picture_file.h"

#include <SDL_image.h>

#include <algorithm>
#include <array>
#include <cstdint>
#include <fstream>
#include <string_view>

#include "engine/files.h"

namespace engine {
namespace {

constexpr std::uint32_t longestSide = 4096;

std::uint32_t bigEndian(const char* bytes) {
    std::uint32_t number = 0;
    for (int i = 0; i < 4; ++i) number = number << 8 | static_cast<std::uint8_t>(bytes[i]);
    return number;
}

std::optional<Size> sizeInPngHeader(const std::string& path) {
    constexpr std::string_view start("\x89PNG\r\n\x1a\n\0\0\0\rIHDR", 16);
    std::array<char, 24> header{};
    std::ifstream(path, std::ios::binary).read(header.data(), header.size());
    if (!std::equal(start.begin(), start.end(), header.begin())) return std::nullopt;
    const std::uint32_t width = bigEndian(&header[16]), height = bigEndian(&header[20]);
    if (std::min(width, height) == 0 || std::max(width, height) > longestSide) return std::nullopt;
    return Size{static_cast<float>(width), static_cast<float>(height)};
}

// Whether all chunks up to IEND are there. SDL_image reads on for ever at the end of a file that lacks its image data.
bool isWholePng(const std::string& path) {
    std::ifstream file(path, std::ios::binary);
    constexpr std::streamoff frame = 12;  // the bytes of a chunk besides its data: length, type and checksum
    std::array<char, frame> chunk{};
    for (std::streamoff at = 8; file.seekg(at).read(chunk.data(), frame); at += frame + bigEndian(chunk.data())) {
        if (std::string_view(&chunk[4], 4) == "IEND") return true;
    }
    return false;
}

// Downloads are saved as .png directly in the writable folder and unpacked into folders below it, so a .jpg directly in
// it can only be a photo.
bool isOwnPhoto(const std::string& path) {
    return path.ends_with(".jpg") && path.substr(0, path.rfind('/') + 1) == writablePath();
}

}  // namespace

std::optional<Size> sizeOfPictureFile(const std::string& path) {
    if (!isOwnPhoto(path)) return sizeInPngHeader(path);
    const Pixels photo = loadPictureFile(path);
    if (!photo) return std::nullopt;
    return Size{static_cast<float>(widthOf(photo)), static_cast<float>(heightOf(photo))};
}

// The format is given, since SDL_image would otherwise try every decoder that it has.
Pixels loadPictureFile(const std::string& path) {
    const bool photo = isOwnPhoto(path);
    if (!photo && !(sizeInPngHeader(path) && isWholePng(path))) return nullptr;
    const std::unique_ptr<SDL_RWops, decltype(&SDL_RWclose)> file(SDL_RWFromFile(path.c_str(), "rb"), SDL_RWclose);
    const Surface picture(photo ? IMG_LoadJPG_RW(file.get()) : IMG_LoadPNG_RW(file.get()));
    return picture ? copyPixels(*picture, false) : nullptr;
}

}  // namespace engine
