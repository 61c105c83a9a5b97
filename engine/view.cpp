#include "engine/view.h"

#include <SDL.h>
#include <SDL_image.h>

#include <algorithm>
#include <chrono>
#include <string_view>
#include <thread>

#include "engine/director.h"
#include "engine/platform.h"
#include "engine/sdl/sdl_canvas.h"

namespace engine {
namespace {

GlAttributes attributes;
ViewPlan plan;
std::unique_ptr<View> current;
constexpr double backgroundPause = 0.1;  // seconds between two looks at whether the game goes on or ends

struct DestroyWindow {
    void operator()(SDL_Window* window) const { SDL_DestroyWindow(window); }
};
struct DestroyRenderer {
    void operator()(SDL_Renderer* renderer) const { SDL_DestroyRenderer(renderer); }
};
using Window = std::unique_ptr<SDL_Window, DestroyWindow>;
using Renderer = std::unique_ptr<SDL_Renderer, DestroyRenderer>;

Surface shrunk(SDL_Surface& large, int times) {
    Surface small(SDL_CreateRGBSurfaceWithFormat(0, large.w / times, large.h / times, 32, SDL_PIXELFORMAT_ARGB8888));
    if (!small) return small;
    const auto line = [](SDL_Surface& of, int y) {
        return reinterpret_cast<Uint32*>(static_cast<Uint8*>(of.pixels) + y * of.pitch);
    };
    for (int y = 0; y < small->h; ++y) {
        for (int x = 0; x < small->w; ++x) {
            Uint32 red = 0, green = 0, blue = 0;
            for (int i = 0; i < times * times; ++i) {
                const Uint32 pixel = line(large, y * times + i / times)[x * times + i % times];
                red += pixel >> 16 & 255U;
                green += pixel >> 8 & 255U;
                blue += pixel & 255U;
            }
            const Uint32 count = static_cast<Uint32>(times * times);
            line(*small, y)[x] = 255U << 24 | red / count << 16 | green / count << 8 | blue / count;
        }
    }
    return small;
}

class PictureView : public View {
public:
    static std::unique_ptr<View> make() {
        auto made = std::unique_ptr<PictureView>(new PictureView);
        return made->renderer_ ? std::move(made) : nullptr;
    }

    Canvas& canvas() override { return *canvas_; }
    void present() override { SDL_RenderPresent(renderer_.get()); }
    void readInput() override {}
    bool closed() const override { return false; }

    bool savePicture(const std::string& file) override {
        SDL_RenderFlush(renderer_.get());
        const Surface picture = shrunk(*pixels_, fineness_);
        return picture && IMG_SavePNG(picture.get(), file.c_str()) == 0;
    }

private:
    PictureView()
        : fineness_(std::max(1, plan.fineness)),
          pixels_(SDL_CreateRGBSurfaceWithFormat(0, static_cast<int>(plan.size.width) * fineness_,
                                                 static_cast<int>(plan.size.height) * fineness_, 32,
                                                 SDL_PIXELFORMAT_ARGB8888)),
          renderer_(pixels_ ? SDL_CreateSoftwareRenderer(pixels_.get()) : nullptr) {
        if (renderer_) canvas_ = std::make_unique<SdlCanvas>(renderer_.get(), plan.size, static_cast<float>(fineness_));
    }

    int fineness_;
    Surface pixels_;
    Renderer renderer_;
    std::unique_ptr<SdlCanvas> canvas_;
};

class WindowView : public View {
public:
    static std::unique_ptr<View> make(const std::string& title) {
        if (SDL_InitSubSystem(SDL_INIT_VIDEO) != 0) {
            logLine(std::string("no window: ") + SDL_GetError());
            return nullptr;
        }
        if (nobodyCanSee()) {
            SDL_QuitSubSystem(SDL_INIT_VIDEO);
            return nullptr;
        }
        auto made = std::unique_ptr<WindowView>(new WindowView(title));
        if (made->renderer_) return made;
        logLine(std::string("no window: ") + SDL_GetError());
        return nullptr;
    }

    ~WindowView() override {
        canvas_.reset();
        renderer_.reset();
        window_.reset();
        SDL_QuitSubSystem(SDL_INIT_VIDEO);
    }

    Canvas& canvas() override { return *canvas_; }
    void present() override { SDL_RenderPresent(renderer_.get()); }
    bool closed() const override { return closed_; }

    bool savePicture(const std::string& file) override {
        int width = 0, height = 0;
        SDL_GetRendererOutputSize(renderer_.get(), &width, &height);
        const Surface picture(SDL_CreateRGBSurfaceWithFormat(0, width, height, 32, SDL_PIXELFORMAT_ARGB8888));
        return picture &&
               SDL_RenderReadPixels(renderer_.get(), nullptr, SDL_PIXELFORMAT_ARGB8888, picture->pixels,
                                    picture->pitch) == 0 &&
               IMG_SavePNG(picture.get(), file.c_str()) == 0;
    }

    void readInput() override {
        SDL_Event event;
        while (SDL_PollEvent(&event)) read(event);
    }

private:
    // Without a display SDL opens windows in memory; that is only wanted where somebody asks for it.
    static bool nobodyCanSee() {
        const std::string_view driver = SDL_GetCurrentVideoDriver();
        return !SDL_getenv("SDL_VIDEODRIVER") && (driver == "offscreen" || driver == "dummy" || driver == "evdev");
    }

    explicit WindowView(const std::string& title) {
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
                                           static_cast<int>(plan.size.width), static_cast<int>(plan.size.height),
                                           kind));
            if (!window_) continue;
            renderer_.reset(SDL_CreateRenderer(window_.get(), -1, SDL_RENDERER_PRESENTVSYNC));
        }
        if (!renderer_) return;
        int width = 0, height = 0;  // not always as planned: a phone gives its whole screen
        SDL_GetWindowSize(window_.get(), &width, &height);
        plan.size = {static_cast<float>(width), static_cast<float>(height)};
        SDL_RenderSetLogicalSize(renderer_.get(), width, height);  // in a window pulled larger everything grows with it
        SDL_SetWindowResizable(window_.get(), SDL_TRUE);
        makeCanvas();
    }

    void makeCanvas() { canvas_ = std::make_unique<SdlCanvas>(renderer_.get(), plan.size, 1.0f); }

    Point place(int x, int y) const { return {static_cast<float>(x), plan.size.height - static_cast<float>(y)}; }

    // SDL also tells each touch as if a mouse had made it, and on phones the other way round: each counts once.
    static bool ofMouse(Uint32 which, bool leftButton) { return leftButton && which != SDL_TOUCH_MOUSEID; }

    static bool ofTouchScreen(const SDL_TouchFingerEvent& touch) {
        if (touch.touchId == SDL_MOUSE_TOUCHID) return false;
        const SDL_TouchDeviceType device = SDL_GetTouchDeviceType(touch.touchId);  // a touchpad moves the mouse
        return device != SDL_TOUCH_DEVICE_INDIRECT_ABSOLUTE && device != SDL_TOUCH_DEVICE_INDIRECT_RELATIVE;
    }

    void readTouch(const SDL_TouchFingerEvent& touch) const {
        if (!ofTouchScreen(touch)) return;
        const Point at{touch.x * plan.size.width, (1 - touch.y) * plan.size.height};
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
                if (event.key.keysym.sym == SDLK_ESCAPE || event.key.keysym.sym == SDLK_AC_BACK) director().backKey();
                break;
            case SDL_WINDOWEVENT:
                if (event.window.event == SDL_WINDOWEVENT_MINIMIZED) inBackground(true);
                if (event.window.event == SDL_WINDOWEVENT_RESTORED) inBackground(false);
                break;
            case SDL_RENDER_DEVICE_RESET:  // a phone took the textures away
                makeCanvas();
                break;
            case SDL_APP_DIDENTERBACKGROUND: inBackground(true); break;
            case SDL_APP_WILLENTERFOREGROUND: inBackground(false); break;
            default: break;
        }
    }

    void inBackground(bool background) {
        if (background == background_ || !application()) return;
        background_ = background;
        background ? application()->applicationDidEnterBackground() : application()->applicationWillEnterForeground();
    }

    Window window_;
    Renderer renderer_;
    std::unique_ptr<SdlCanvas> canvas_;
    bool closed_ = false;
    bool background_ = false;
};

}  // namespace

void setGlAttributes(const GlAttributes& wanted) { attributes = wanted; }

void planView(ViewPlan wanted) { plan = wanted; }

View* makeView(const std::string& title) {
    current.reset();
    switch (plan.kind) {
        case ViewPlan::Kind::window: current = WindowView::make(title); break;
        case ViewPlan::Kind::picture: current = PictureView::make(); break;
        case ViewPlan::Kind::none: break;
    }
    director().setVisibleSize(plan.size);
    return view();
}

View* view() { return current.get(); }
void closeView() { current.reset(); }

void playInView(const std::function<void(Micros played)>& beforeFrame) {
    using Clock = std::chrono::steady_clock;
    Micros played = 0;
    auto last = Clock::now();
    while (!view()->closed() && !director().ended()) {
        view()->readInput();
        if (beforeFrame) beforeFrame(played);
        const auto now = Clock::now();
        const Micros step = std::chrono::duration_cast<std::chrono::microseconds>(now - last).count();
        last = now;
        played += step;
        director().frame(step);
        if (director().loopRuns()) {
            director().draw(view()->canvas());
            view()->present();
        }
        // A display that makes the picture wait for it sets the pace; this sleep, a little shorter, then never delays
        // it.
        const double pause = director().loopRuns() ? director().frameInterval() * 0.9 : backgroundPause;
        std::this_thread::sleep_until(now + std::chrono::duration<double>(pause));
    }
}

}  // namespace engine
