// Caches the pictures, drawings and texts that a canvas shows: as textures on the graphics card, or as pixels in memory
// on machines without one. Each is painted once, on another thread, as soon as the scene first asks for it.
// When they take too much memory, those that no scene has asked for lately are dropped.
#pragma once

#include <SDL.h>

#include <list>
#include <memory>
#include <string>
#include <unordered_map>
#include <vector>

#include "engine/pictures.h"
#include "engine/sdl/painting_threads.h"

namespace engine {

struct FreeTexture {
    void operator()(SDL_Texture* texture) const { SDL_DestroyTexture(texture); }
};

struct CachedPicture {
    Pixels pixels;                                      // null when there is a texture
    std::unique_ptr<SDL_Texture, FreeTexture> texture;  // null on machines without a graphics card
    Size pixelSize;  // of the pixels or the texture; 0 until the painting is finished, and when it shows nothing
    Rect area;       // covered by the pixels, in the picture's own units; an upper bound for an unfinished text
    Size size;       // of the picture; 0 for drawings and texts

    std::string file;                     // path of the picture's file; empty for a stand-in
    std::shared_future<Painting> coming;  // valid until the painting is finished
    bool prioritized = false;
    int usedIn = 0;  // the last frame in which the scene asked for it
};

class Textures {
public:
    // Without a renderer the paintings stay in memory.
    Textures(SDL_Renderer* renderer, float sharpness, std::size_t mostBytes = 96 << 20)
        : renderer_(renderer), sharpness_(sharpness), mostBytes_(mostBytes) {}

    void nextFrame();

    CachedPicture& picture(const std::string& file);
    CachedPicture& drawing(const Drawing& drawing);
    CachedPicture& text(const std::string& text, const TextStyle& style);
    void prioritize(CachedPicture& cached);  // paints it before all others that wait
    void finish(CachedPicture& cached);      // waits until it is painted
    void forget(const std::string& file);

private:
    bool markUsed(CachedPicture& cached);  // returns true when it is used for the first time
    void begin(CachedPicture& cached, std::function<Painting()> paint);
    bool upload(CachedPicture& cached, const Pixels& pixels);  // returns false if the graphics card refuses them
    void drop(CachedPicture& cached);
    void dropOldTexts();
    void dropOldest();

    SDL_Renderer* renderer_;
    float sharpness_;  // pixels per unit
    std::size_t mostBytes_;
    int frame_ = 1;
    std::size_t bytes_ = 0;
    std::unordered_map<std::string, CachedPicture> pictures_;
    std::unordered_map<const Drawing*, CachedPicture> drawings_;
    std::unordered_map<std::string, std::list<std::pair<TextStyle, CachedPicture>>> texts_;
    std::vector<CachedPicture*> coming_;
    PaintingThreads threads_;
};

}  // namespace engine
