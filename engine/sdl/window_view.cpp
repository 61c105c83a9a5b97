/*
 * Opens a window with SDL, shows in it what a canvas draws, and passes its events to the director
 * and the application. The constructor looks for a renderer that suits the machine, and makeCanvas
 * then picks a canvas that draws on the graphics card or one that draws in memory. In the second
 * case, present copies the pixels to the window through a texture. The size in the game's units is
 * fixed at the start; a later change of the window's size leads, after a pause, to a new canvas
 * with another density.
 */
#include <algorithm>
#include <array>
#include <cstdlib>
#include <string_view>

#include "engine/director.h"
#include "engine/platform.h"
#include "engine/sdl/gpu_canvas.h"
#include "engine/sdl/memory_canvas.h"
#include "engine/sdl/views.h"

namespace engine {
namespace {

struct DestroyWindow {
    void operator()(SDL_Window* window) const { SDL_DestroyWindow(window); }
};
using Window = std::unique_ptr<SDL_Window, DestroyWindow>;

struct DestroyRenderer {
    void operator()(SDL_Renderer* renderer) const { SDL_DestroyRenderer(renderer); }
};
using Renderer = std::unique_ptr<SDL_Renderer, DestroyRenderer>;

// Tells the exit handler whether a view still has to be destroyed.
bool windowExists = false;

constexpr Uint64 resizingPause = 250;  // milliseconds from the last change of size until everything is repainted

// Without a display, SDL opens invisible windows. They are only wanted if SDL_VIDEODRIVER asks for them.
bool nobodyCanSee() {
    // SDL must have started its video part before this, because the driver's name is null until
    // then.
    const std::string_view driver = SDL_GetCurrentVideoDriver();
    return !SDL_getenv("SDL_VIDEODRIVER") && (driver == "offscreen" || driver == "dummy" || driver == "evdev");
}

// Whether OpenGL runs without a graphics card. It is then slower than MemoryCanvas.
bool drawsOnProcessor() {
    constexpr unsigned rendererName = 0x1F01;  // GL_RENDERER
    using GetString = const char* (*)(unsigned);
    // glGetString needs a current context, so this is asked after a renderer was made. Without
    // OpenGL there is no function or no name, and the answer is false.
    const auto getString = reinterpret_cast<GetString>(SDL_GL_GetProcAddress("glGetString"));
    const char* name = getString ? getString(rendererName) : nullptr;
    if (!name) return false;
    return std::ranges::any_of(
        std::array{"llvmpipe", "softpipe", "SwiftShader", "Software Rasterizer"},
        [name](const char* each) { return std::string_view(name).find(each) != std::string_view::npos; });
}

class WindowView : public View {
public:
    // If no renderer can be made, canvas_ stays null, and isOpen tells makeWindowView so.
    WindowView(const std::string& title, Size size, const GlAttributes& attributes) {
        // SDL reads these attributes when it creates a window for OpenGL, so they have to be set
        // first.
        SDL_GL_SetAttribute(SDL_GL_RED_SIZE, attributes.redBits);
        SDL_GL_SetAttribute(SDL_GL_GREEN_SIZE, attributes.greenBits);
        SDL_GL_SetAttribute(SDL_GL_BLUE_SIZE, attributes.blueBits);
        SDL_GL_SetAttribute(SDL_GL_ALPHA_SIZE, attributes.alphaBits);
        SDL_GL_SetAttribute(SDL_GL_DEPTH_SIZE, attributes.depthBits);
        SDL_GL_SetAttribute(SDL_GL_STENCIL_SIZE, attributes.stencilBits);
        SDL_GL_SetAttribute(SDL_GL_MULTISAMPLESAMPLES, attributes.multisamplingCount);
        for (const Uint32 kind : {Uint32{SDL_WINDOW_OPENGL}, Uint32{0}}) {  // a machine without GL still gets a window
            if (renderer_) break;
            window_.reset(SDL_CreateWindow(title.c_str(), SDL_WINDOWPOS_CENTERED, SDL_WINDOWPOS_CENTERED,
                                           static_cast<int>(size.width), static_cast<int>(size.height),
                                           kind | SDL_WINDOW_ALLOW_HIGHDPI));
            if (!window_) continue;
            renderer_.reset(SDL_CreateRenderer(window_.get(), -1, SDL_RENDERER_PRESENTVSYNC));
        }
        if (renderer_ && drawsOnProcessor()) {
            // A window can have one renderer at a time. The old one has to go before the next is
            // created, since reset with an argument would create the new one first.
            renderer_.reset();
            SDL_SetHint(SDL_HINT_FRAMEBUFFER_ACCELERATION, "0");  // else SDL copies each frame through OpenGL
            renderer_.reset(SDL_CreateRenderer(window_.get(), -1, SDL_RENDERER_SOFTWARE));
        }
        if (!renderer_) return;
        int width = 0, height = 0;  // can differ from `size`: on a phone, a window fills the screen
        SDL_GetWindowSize(window_.get(), &width, &height);
        // From here on, these units stay the same, however the window is resized.
        size_ = {static_cast<float>(width), static_cast<float>(height)};
        SDL_RenderSetLogicalSize(renderer_.get(), width, height);  // an enlarged window scales everything
        SDL_SetWindowResizable(window_.get(), SDL_TRUE);
        makeCanvas();
    }

    ~WindowView() override {
        // The canvas and the texture use the renderer, and the renderer uses the window, so they
        // go in this order. Left to the members' own destructors, they would go after SDL has shut
        // down its video part.
        canvas_.reset();
        screen_.reset();
        renderer_.reset();
        window_.reset();
        SDL_QuitSubSystem(SDL_INIT_VIDEO);
        windowExists = false;
    }

    // Also false if the first makeCanvas found no area to draw on.
    bool isOpen() const { return canvas_ != nullptr; }
    Canvas& canvas() override { return *canvas_; }

    void present() override {
        // screen_ is made together with a MemoryCanvas, and the renderer does not change after the
        // constructor, so the cast below holds.
        if (screen_) {
            const Surface drawn = surfaceOf(static_cast<MemoryCanvas&>(*canvas_).pixels());
            SDL_UpdateTexture(screen_.get(), nullptr, drawn->pixels, drawn->pitch);
            SDL_RenderClear(renderer_.get());  // black bars if the window has another aspect ratio
            SDL_RenderCopy(renderer_.get(), screen_.get(), nullptr, nullptr);
        }
        SDL_RenderPresent(renderer_.get());
    }

    bool closed() const override { return closed_; }

    void readInput() override {
        SDL_Event event;
        while (SDL_PollEvent(&event)) read(event);
        // Each new change restarts the pause, so that dragging an edge does not repaint everything
        // at every step. After changes at 1000 and 1200 ms, the new canvas comes with the first
        // call later than 1450 ms.
        if (resizedAt_ && SDL_GetTicks64() - *resizedAt_ > resizingPause) makeCanvas();
    }

private:
    // Everything is painted in the window's own pixels, so that it stays sharp in an enlarged window.
    void makeCanvas() {
        // Cleared before the early return below, or a minimized window would be tried again in
        // every readInput.
        resizedAt_.reset();
        int width = 0, height = 0;
        // This is in pixels, of which a dense display has more than the window has units.
        SDL_GetRendererOutputSize(renderer_.get(), &width, &height);
        // The smaller ratio lets the whole scene fit. With 800 x 600 units and 1600 x 900 pixels,
        // it is min(2, 1.5) = 1.5 pixels per unit.
        const float density =
            std::min(static_cast<float>(width) / size_.width, static_cast<float>(height) / size_.height);
        // The old canvas is kept, so canvas() still has one to return.
        if (density <= 0) return;  // a minimized window
        SDL_RendererInfo info{};
        SDL_GetRendererInfo(renderer_.get(), &info);
        if (info.flags & SDL_RENDERER_ACCELERATED) {
            canvas_ = std::make_unique<GpuCanvas>(renderer_.get(), size_, density);
            return;
        }
        // Held by its own type until the texture has been made in the size of its pixels.
        auto canvas = std::make_unique<MemoryCanvas>(size_, density);
        screen_.reset(SDL_CreateTexture(renderer_.get(), SDL_PIXELFORMAT_ARGB8888, SDL_TEXTUREACCESS_STREAMING,
                                        widthOf(canvas->pixels()), heightOf(canvas->pixels())));
        canvas_ = std::move(canvas);
    }

    // SDL counts y downwards from the top, the game upwards from the bottom: at a height of 600, y
    // = 150 becomes 450. SDL has already converted mouse positions to the logical size.
    Point place(int x, int y) const { return {static_cast<float>(x), size_.height - static_cast<float>(y)}; }

    // SDL also reports touches as mouse events, and on phones mouse events as touches. These duplicates are ignored.
    static bool ofMouse(Uint32 which, bool leftButton) { return leftButton && which != SDL_TOUCH_MOUSEID; }

    static bool ofTouchScreen(const SDL_TouchFingerEvent& touch) {
        if (touch.touchId == SDL_MOUSE_TOUCHID) return false;
        const SDL_TouchDeviceType device = SDL_GetTouchDeviceType(touch.touchId);  // a touchpad moves the mouse
        return device != SDL_TOUCH_DEVICE_INDIRECT_ABSOLUTE && device != SDL_TOUCH_DEVICE_INDIRECT_RELATIVE;
    }

    void readTouch(const SDL_TouchFingerEvent& touch) const {
        if (!ofTouchScreen(touch)) return;
        // SDL gives a finger's place as fractions from 0 to 1, so they are multiplied by the size,
        // with y turned round.
        const Point at{touch.x * size_.width, (1 - touch.y) * size_.height};
        if (touch.type == SDL_FINGERDOWN) director().touchBegan(at, touch.fingerId);
        if (touch.type == SDL_FINGERMOTION) director().touchMoved(at, touch.fingerId);
        if (touch.type == SDL_FINGERUP) director().touchEnded(at, touch.fingerId);
    }

    void read(const SDL_Event& event) {
        switch (event.type) {
            case SDL_QUIT: closed_ = true; break;
            case SDL_MOUSEBUTTONDOWN:
                if (ofMouse(event.button.which, event.button.button == SDL_BUTTON_LEFT))
                    director().touchBegan(place(event.button.x, event.button.y));
                break;
            case SDL_MOUSEMOTION:
                // A motion counts while the left button is held, as a finger that moves without
                // touching sends nothing.
                if (ofMouse(event.motion.which, event.motion.state & SDL_BUTTON_LMASK))
                    director().touchMoved(place(event.motion.x, event.motion.y));
                break;
            case SDL_MOUSEBUTTONUP:
                if (ofMouse(event.button.which, event.button.button == SDL_BUTTON_LEFT))
                    director().touchEnded(place(event.button.x, event.button.y));
                break;
            case SDL_FINGERDOWN:
            case SDL_FINGERMOTION:
            case SDL_FINGERUP: readTouch(event.tfinger); break;
            case SDL_KEYUP:
                // Taken on release, because a key that is held down repeats its press.
                if (event.key.keysym.sym == SDLK_ESCAPE || event.key.keysym.sym == SDLK_AC_BACK) director().backKey();
                break;
            case SDL_WINDOWEVENT:
                // Just notes the time; readInput makes the canvas once the size has settled.
                if (event.window.event == SDL_WINDOWEVENT_SIZE_CHANGED) resizedAt_ = SDL_GetTicks64();
                if (event.window.event == SDL_WINDOWEVENT_MINIMIZED) setBackground(true);
                if (event.window.event == SDL_WINDOWEVENT_RESTORED) setBackground(false);
                break;
            case SDL_RENDER_DEVICE_RESET:  // all textures are lost
                makeCanvas();
                break;
            case SDL_APP_DIDENTERBACKGROUND: setBackground(true); break;
            case SDL_APP_WILLENTERFOREGROUND: setBackground(false); break;
            default: break;
        }
    }

    void setBackground(bool background) {
        // The window and the application can both report the same change, and the application
        // should hear of it once. While there is no application, background_ keeps its value.
        if (background == background_ || !application()) return;
        background_ = background;
        background ? application()->applicationDidEnterBackground() : application()->applicationWillEnterForeground();
    }

    Size size_;
    Window window_;
    Renderer renderer_;
    std::unique_ptr<Canvas> canvas_;
    std::unique_ptr<SDL_Texture, FreeTexture> screen_;  // shows what is drawn in memory; null with a graphics card
    // Time of the last change of size that has no canvas yet; empty when none waits.
    std::optional<Uint64> resizedAt_;
    bool closed_ = false;
    bool background_ = false;
};

}  // namespace

std::unique_ptr<View> makeWindowView(const std::string& title, Size size, const GlAttributes& attributes) {
    if (SDL_InitSubSystem(SDL_INIT_VIDEO) != 0) {
        logLine(std::string("no window: ") + SDL_GetError());
        return nullptr;
    }
    if (nobodyCanSee()) {
        // No view exists yet whose destructor would do this.
        SDL_QuitSubSystem(SDL_INIT_VIDEO);
        return nullptr;
    }
    // Xlib calls exit() when the X server ends. The destructors would then wait for an answer from it for ever.
    std::atexit([] {
        // _Exit ends the process without running destructors or further exit handlers.
        if (windowExists) std::_Exit(EXIT_FAILURE);
    });
    // Set before the constructor runs, so that an exit in the middle of it is covered too.
    windowExists = true;
    auto view = std::make_unique<WindowView>(title, size, attributes);
    if (view->isOpen()) return view;
    // The error is read before the return destroys the view, which also shuts down SDL's video
    // part and resets windowExists.
    logLine(std::string("no window: ") + SDL_GetError());
    return nullptr;
}

}  // namespace engine
