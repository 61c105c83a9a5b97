// The pictures, drawings and texts of a canvas, each painted once and kept as a texture. Asking for one begins it on
// another thread; what the scene has not asked for in a long time goes when memory runs short.
#pragma once

#include <SDL.h>

#include <list>
#include <memory>
#include <string>
#include <unordered_map>
#include <vector>

#include "engine/pictures.h"
#include "engine/sdl/painters.h"

namespace engine {

struct FreeTexture {
    void operator()(SDL_Texture* texture) const { SDL_DestroyTexture(texture); }
};

struct Painted {
    Pixels pixels;                                      // these or the texture are there once it is finished,
    std::unique_ptr<SDL_Texture, FreeTexture> texture;  // where there is something to show
    Size pixelSize;                                     // of either of them
    Rect area;  // what they cover, in the picture's own units; until it is finished perhaps too large
    Size size;  // of the picture itself

    std::string file;                     // the real picture, where there is one
    std::shared_future<Painting> coming;  // valid until it is finished
    bool hurried = false;
    int askedIn = 0;  // the last frame; 0 before it is begun
};

class Textures {
public:
    // Without a renderer there are no textures, only their pixels.
    Textures(SDL_Renderer* renderer, float sharpness, std::size_t mostBytes = 96 << 20)
        : renderer_(renderer), sharpness_(sharpness), mostBytes_(mostBytes) {}

    void nextFrame();

    Painted& picture(const std::string& file);
    Painted& drawing(const Drawing& drawing);
    Painted& text(const std::string& text, const TextStyle& style);
    void hurry(Painted& painted);   // it goes before what is not seen so soon
    void finish(Painted& painted);  // waits for it
    void forget(const std::string& file);

private:
    bool isNew(Painted& painted);  // and notes that somebody asks for it
    void begin(Painted& painted, std::function<Painting()> paint);
    void upload(Painted& painted);
    void drop(Painted& painted);
    void dropOldTexts();
    void dropOldest();

    SDL_Renderer* renderer_;
    float sharpness_;  // pixels per unit
    std::size_t mostBytes_;
    int frame_ = 1;
    std::size_t bytes_ = 0;
    std::unordered_map<std::string, Painted> pictures_;
    std::unordered_map<const Drawing*, Painted> drawings_;
    std::unordered_map<std::string, std::list<std::pair<TextStyle, Painted>>> texts_;
    std::vector<Painted*> coming_;
    Painters painters_;
};

}  // namespace engine
