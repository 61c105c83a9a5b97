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

std::optional<Size> sizeInPngHeader(const std::string& path) {
    constexpr std::string_view start("\x89PNG\r\n\x1a\n\0\0\0\rIHDR", 16);
    std::array<char, 24> header{};
    std::ifstream(path, std::ios::binary).read(header.data(), header.size());
    if (!std::equal(start.begin(), start.end(), header.begin())) return std::nullopt;
    const auto side = [&](std::size_t at) {
        std::uint32_t pixels = 0;
        for (std::size_t i = at; i < at + 4; ++i) pixels = pixels << 8 | static_cast<std::uint8_t>(header[i]);
        return pixels;
    };
    const std::uint32_t width = side(16), height = side(20);
    if (std::min(width, height) == 0 || std::max(width, height) > longestSide) return std::nullopt;
    return Size{static_cast<float>(width), static_cast<float>(height)};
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
    if (!photo && !sizeInPngHeader(path)) return nullptr;
    const std::unique_ptr<SDL_RWops, decltype(&SDL_RWclose)> file(SDL_RWFromFile(path.c_str(), "rb"), SDL_RWclose);
    const Surface picture(photo ? IMG_LoadJPG_RW(file.get()) : IMG_LoadPNG_RW(file.get()));
    return picture ? copyPixels(*picture, false) : nullptr;
}

}  // namespace engine
