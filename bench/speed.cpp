// Measures the frame times of a first session, of the heaviest stage, and of a full screen, compared with a plain loop
// that draws the same pictures. Also measures how long writing the first-run values takes.
#include <SDL.h>
#include <SDL_image.h>

#include <algorithm>
#include <chrono>
#include <cmath>
#include <cstdio>
#include <filesystem>
#include <memory>
#include <string>
#include <vector>

#include "bench/first_session.h"
#include "core/fresh_start.h"
#include "engine/director.h"
#include "engine/files.h"
#include "engine/pictures.h"
#include "engine/saved_values.h"
#include "engine/view.h"
#include "restaurants/burger/burger.h"
#include "tests/harness/cook.h"

namespace {

using namespace engine;

// The first 200 of the 600 sprites move, and each of the 12 pictures is shown by 50 sprites.
constexpr int nodes = 600;
constexpr int moving = 200;
constexpr int pictures = 12;
constexpr int pictureSide = 64;
constexpr int frames = 600;

// Returns the 10th percentile of the times, because other programs can only make a round slower.
template <class Work>
double milliseconds(int rounds, Work work) {
    using Clock = std::chrono::steady_clock;
    std::vector<double> times;
    for (int i = 0; i < rounds; ++i) {
        const auto start = Clock::now();
        work();
        times.push_back(std::chrono::duration<double, std::milli>(Clock::now() - start).count());
    }
    // 600 rounds give index 60; a single round gives index 0, its only time. rounds must be at
    // least 1, or there is no element to return.
    const auto best = times.begin() + rounds / 10;
    std::ranges::nth_element(times, best);
    return *best;
}

std::string pictureName(int number) { return "dot_" + std::to_string(number) + ".png"; }

void writePictures(const std::string& folder) {
    for (int number = 0; number < pictures; ++number) {
        SDL_Surface* picture =
            SDL_CreateRGBSurfaceWithFormat(0, pictureSide, pictureSide, 32, SDL_PIXELFORMAT_ARGB8888);
        for (int y = 0; y < pictureSide; ++y) {
            // pitch is the length of a row in bytes and may exceed the pixels' width, so the row
            // is found in bytes before the cast.
            auto* row = reinterpret_cast<Uint32*>(static_cast<Uint8*>(picture->pixels) + y * picture->pitch);
            for (int x = 0; x < pictureSide; ++x) {
                // A disc with a soft edge: full opacity up to 31 pixels from the centre, none from
                // 32, and at 31.5 an alpha of 127.
                const double away = std::hypot(x - pictureSide / 2, y - pictureSide / 2);
                // Even the last picture, number 11, keeps the colour channels apart: the sum is
                // 0xd0d4d8, and nothing carries into the alpha byte.
                row[x] = static_cast<Uint32>(std::clamp(32 - away, 0.0, 1.0) * 255) << 24 |
                         static_cast<Uint32>(0x205080 + number * 0x100c08);
            }
        }
        IMG_SavePNG(picture, (folder + pictureName(number)).c_str());
        SDL_FreeSurface(picture);
    }
}

// Scatters the nodes in a repeatable way and keeps 64-pixel pictures inside the screen: x lies in
// 32..991 and y in 32..735. Node 30 lands at 1110 % 960 + 32 = 182 and 1590 % 704 + 32 = 214.
Point placeOf(int node) { return {static_cast<float>(node * 37 % 960 + 32), static_cast<float>(node * 53 % 704 + 32)}; }

std::unique_ptr<Scene> fullScreen() {
    auto layer = std::make_unique<Layer>();
    for (int i = 0; i < nodes; ++i) {
        Sprite* sprite = layer->addSprite(pictureName(i % pictures), placeOf(i));
        if (i < moving) sprite->run(forever(sequence(moveBy(0.5f, {30, 10}), moveBy(0.5f, {-30, -10}))));
    }
    return Scene::with(std::move(layer));
}

void measureScreen(const std::string& folder) {
    writePictures(folder);
    const std::string resources = resourcePath();
    setResourcePath(folder);
    director().run(fullScreen());
    // Updating is timed on its own, before the view is made.
    const double update = milliseconds(frames, [] { director().frame(); });

    planView({ViewPlan::Kind::picture, {1024, 768}});
    View* view = makeView("");
    const double drawing = milliseconds(frames, [&] {
        director().draw(view->canvas());
        view->present();
    });
    closeView();

    SDL_Surface* screen = SDL_CreateRGBSurfaceWithFormat(0, 1024, 768, 32, SDL_PIXELFORMAT_ARGB8888);
    SDL_Renderer* renderer = SDL_CreateSoftwareRenderer(screen);
    {
        std::vector<SDL_Texture*> textures;
        for (int i = 0; i < pictures; ++i)
            textures.push_back(IMG_LoadTexture(renderer, (folder + pictureName(i)).c_str()));
        const double plain = milliseconds(frames, [&] {
            SDL_SetRenderDrawColor(renderer, 0, 0, 0, 255);
            SDL_RenderClear(renderer);
            for (int i = 0; i < nodes; ++i) {
                const Point at = placeOf(i);
                // SDL counts y downwards, so the place is flipped and moved by half a picture:
                // node 0 at (32, 32) has its corner at (0, 704).
                const SDL_FRect target{at.x - 32, 768 - at.y - 32, pictureSide, pictureSide};
                SDL_RenderCopyF(renderer, textures[static_cast<std::size_t>(i % pictures)], nullptr, &target);
            }
            SDL_RenderPresent(renderer);
        });
        for (SDL_Texture* texture : textures) SDL_DestroyTexture(texture);

        std::printf("A screen of %d pictures, %d of them moving\n", nodes, moving);
        std::printf("  update      %7.3f ms a frame, %6.0f frames a second   aim: below 0.3 ms\n", update,
                    1000 / update);
        std::printf("  drawing     %7.3f ms a frame, %6.0f frames a second   aim: 1.25 times the plain loop, is %.2f\n",
                    drawing, 1000 / drawing, drawing / plain);
        std::printf("  plain loop  %7.3f ms a frame, %6.0f frames a second\n", plain, 1000 / plain);
    }
    SDL_DestroyRenderer(renderer);
    SDL_FreeSurface(screen);
    director().run(nullptr);
    setResourcePath(resources);
}

void measureFirstRun(const std::string& folder) {
    double best = 1e9;
    for (const char* store : {"a", "b", "c"}) {
        // writeFirstRunValues() returns early once a store is filled, so each round opens another
        // store under a new name.
        saved().open(folder + store);
        best = std::min(best, milliseconds(1, [] { game::writeFirstRunValues(); }));
    }
    std::printf("First-run values  %.1f ms   aim: below 50 ms\n", best);
    saved().close();
}

// Plays the heaviest stage to its end, with a cook who taps five times a second.
void measureStage() {
    using Clock = std::chrono::steady_clock;
    game::Play play;
    game::Cook::buyEverything(game::Burger::record());
    game::Kitchen* kitchen = game::Cook::startStage(play, game::Burger::record(), 25, 1);
    game::Cook cook(play, *kitchen);
    int played = 0;
    const auto start = Clock::now();
    // Stops after 72000 frames, 20 minutes of play, if the stage has not ended by then.
    for (; kitchen->playing() && played < 60 * 60 * 20; ++played) {
        // Twelve frames are a fifth of a second. A tap that returns true counts as one more frame;
        // this only moves the count on from a multiple of 12, so the next multiple is still
        // reached.
        if (played % 12 == 0 && cook.tapNext()) ++played;
        play.frame();
    }
    const double milliseconds = std::chrono::duration<double, std::milli>(Clock::now() - start).count();
    std::printf("The heaviest stage, %.0f s of play\n", played / 60.0);
    std::printf("  update      %7.3f ms a frame   aim: below 0.5 ms\n", milliseconds / played);
    // played / 0.06 is the play time in milliseconds at 60 frames a second: 6000 frames are 100000
    // ms, and 200 ms of work for them would be 500 times real time.
    std::printf("  speed       %7.0f times real time   aim: at least 500 times\n", played / 0.06 / milliseconds);
}

// The best of three sessions, because other programs can delay single frames.
void measureFirstSession() {
    constexpr double inTime = 1000.0 / 60;
    const auto lateFrames = [](const std::vector<double>& session) {
        return std::ranges::count_if(session, [](double frame) { return frame > inTime; });
    };
    std::vector<double> best;
    for (int session = 0; session < 3; ++session) {
        const std::vector<double> times = playFirstSession();
        // An empty result means that a session could not be played; then nothing is reported, even
        // if an earlier one succeeded.
        if (times.empty()) return;
        // The number of late frames decides, not their share, and a tie keeps the earlier session.
        if (best.empty() || lateFrames(times) < lateFrames(best)) best = times;
    }
    const auto longest = std::ranges::max_element(best);
    const double late = static_cast<double>(lateFrames(best)) / static_cast<double>(best.size());
    std::printf("A first session, %.0f s from the title to the first served customer\n", best.size() / 60.0);
    std::printf("  longest frame  %5.1f ms, after %.1f s            aim: below 33 ms\n", *longest,
                (longest - best.begin()) / 60.0);
    std::printf("  late frames    %5.1f %%, longer than %.1f ms   aim: below 1 %%\n", 100 * late, inTime);
}

}  // namespace

int main() {
    // The sessions come first because fork() copies the memory of this process: what the other
    // measurements load would already be present in the child.
    measureFirstSession();
    // File names are appended directly, so the folder needs the final slash.
    const std::string folder = (std::filesystem::temp_directory_path() / "restaurant-speed").string() + "/";
    createDirectory(folder);
    measureScreen(folder);
    measureFirstRun(folder);
    measureStage();
    std::filesystem::remove_all(folder);
}
