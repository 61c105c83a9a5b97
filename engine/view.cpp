#include "engine/view.h"

#include <chrono>
#include <thread>

#include "engine/director.h"
#include "engine/sdl/views.h"
#include "engine/stand_ins/stand_ins.h"

namespace engine {
namespace {

GlAttributes attributes;
ViewPlan plan;
std::unique_ptr<View> current;
constexpr double backgroundPause = 0.1;  // seconds between two checks of the input while the game is in the background

}  // namespace

void setGlAttributes(const GlAttributes& wanted) { attributes = wanted; }

void planView(ViewPlan wanted) { plan = wanted; }

View* makeView(const std::string& title) {
    current.reset();
    switch (plan.kind) {
        case ViewPlan::Kind::window: current = makeWindowView(title, plan.size, attributes); break;
        case ViewPlan::Kind::picture: current = makePictureView(plan.size); break;
        case ViewPlan::Kind::none: break;
    }
    director().setVisibleSize(current ? current->canvas().size() : plan.size);  // the phone's canvas fills the screen
    return view();
}

View* view() { return current.get(); }
void closeView() { current.reset(); }

void forgetPicture(const std::string& file) {
    forgetSize(file);
    if (view()) view()->canvas().forget(file);
}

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
        // Limits the frame rate without vertical sync. With it, present() has usually waited longer than this already.
        const double pause = director().loopRuns() ? director().frameInterval() * 0.9 : backgroundPause;
        std::this_thread::sleep_until(now + std::chrono::duration<double>(pause));
    }
}

}  // namespace engine
