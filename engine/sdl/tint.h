// A colour in parts of one, which can be mixed, and the pixels of a picture as such colours.
#pragma once

#include <SDL.h>

#include <algorithm>

#include "engine/geometry.h"

namespace engine {

// The colour parts are not multiplied by the opacity; over does that weighing itself.
struct Tint {  // 0..1 each
    float r = 0, g = 0, b = 0, a = 0;
};

inline Tint tint(Colour colour) {
    return {static_cast<float>(colour.r) / 255, static_cast<float>(colour.g) / 255, static_cast<float>(colour.b) / 255,
            static_cast<float>(colour.a) / 255};
}

// Half-opaque white over opaque black gives a = 0.5 + 1 * 0.5 = 1 and r = (1 * 0.5 + 0) / 1 = 0.5.
inline Tint over(const Tint& top, const Tint& under) {
    const float a = top.a + under.a * (1 - top.a);
    // Both are clear here, and mix would divide by zero.
    if (a <= 0) return {0, 0, 0, 0};
    const auto mix = [&](float t, float u) { return (t * top.a + u * under.a * (1 - top.a)) / a; };
    return {mix(top.r, under.r), mix(top.g, under.g), mix(top.b, under.b), a};
}

// Outside the surface it returns a clear colour, so a caller may read past an edge. The surface
// needs four bytes per pixel, with the opacity in the highest one.
inline Tint pixelOf(const SDL_Surface& from, int x, int y) {
    if (x < 0 || y < 0 || x >= from.w || y >= from.h) return {0, 0, 0, 0};
    const auto pixel =
        *reinterpret_cast<const Uint32*>(static_cast<const Uint8*>(from.pixels) + y * from.pitch + x * 4);
    const auto part = [&](int shift) { return static_cast<float>(pixel >> shift & 255U) / 255; };
    return {part(16), part(8), part(0), part(24)};
}

inline Uint32 pixelFrom(const Tint& colour) {
    // Adding 0.5 rounds to the nearest step: 0.5 becomes 128.
    const auto part = [](float value) { return static_cast<Uint32>(std::clamp(value, 0.0f, 1.0f) * 255 + 0.5f); };
    return part(colour.a) << 24 | part(colour.r) << 16 | part(colour.g) << 8 | part(colour.b);
}

// The place must lie within the surface.
inline void blend(SDL_Surface& on, int x, int y, const Tint& colour) {
    if (colour.a <= 0) return;
    *reinterpret_cast<Uint32*>(static_cast<Uint8*>(on.pixels) + y * on.pitch + x * 4) =
        pixelFrom(colour.a >= 1 ? colour : over(colour, pixelOf(on, x, y)));
}

// One colour from `left` up to `right`.
inline void blend(SDL_Surface& on, int left, int right, int y, const Tint& colour) {
    // An opaque colour hides what is below, so nothing has to be read and mixed.
    if (colour.a >= 1) {
        const SDL_Rect span{left, y, right - left, 1};
        SDL_FillRect(&on, &span, pixelFrom(colour));
    } else {
        for (int x = left; x < right; ++x) blend(on, x, y, colour);
    }
}

}  // namespace engine
