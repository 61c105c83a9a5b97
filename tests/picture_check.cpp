// picture_check FILE WIDTH HEIGHT: checks that a picture has this size and isn't empty.
#include <SDL_image.h>

#include <cstdio>
#include <cstdlib>
#include <memory>
#include <set>

int main(int count, char** arguments) {
    // The program's name and three arguments make 4. The exit code is 2 for a wrong call, 1 for a
    // bad picture and 0 for a good one.
    if (count != 4) return 2;
    const std::unique_ptr<SDL_Surface, decltype(&SDL_FreeSurface)> loaded(IMG_Load(arguments[1]), SDL_FreeSurface);
    if (!loaded) {
        std::printf("%s can't be read: %s\n", arguments[1], IMG_GetError());
        return 1;
    }
    // In this format each pixel fills 32 bits, whatever the file used, and can be compared as one
    // number.
    const std::unique_ptr<SDL_Surface, decltype(&SDL_FreeSurface)> picture(
        SDL_ConvertSurfaceFormat(loaded.get(), SDL_PIXELFORMAT_RGBA32, 0), SDL_FreeSurface);
    std::set<Uint32> colours;
    for (int y = 0; y < picture->h; ++y) {
        // The pitch is in bytes and may be larger than the pixels of a row need.
        const auto* row =
            reinterpret_cast<const Uint32*>(static_cast<const Uint8*>(picture->pixels) + y * picture->pitch);
        colours.insert(row, row + picture->w);
    }
    std::printf("%s: %d x %d, %zu colours\n", arguments[1], picture->w, picture->h, colours.size());
    const bool rightSize = picture->w == std::atoi(arguments[2]) && picture->h == std::atoi(arguments[3]);
    return rightSize && colours.size() >= 50 ? 0 : 1;
}
