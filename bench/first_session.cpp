/*
 * Plays a scripted session in a forked child and hands its frame times to the parent through a
 * pipe. The child shows the loading screen, taps through buttons found by picture name, and lets a
 * cook tap in the kitchen until a customer is counted as served. Frame times collect in a vector
 * and enter the pipe only after play has ended, so a session that fails yields no frames.
 */
#include "bench/first_session.h"

#include <sys/wait.h>
#include <unistd.h>

#include <chrono>
#include <cstdio>
#include <string>
#include <thread>

#include "core/screens.h"
#include "engine/view.h"
#include "screens/register_screens.h"
#include "tests/harness/cook.h"

namespace {

using namespace engine;

class Session {
public:
    std::vector<double> play() {
        game::registerScreens();
        planView({ViewPlan::Kind::picture, {1024, 768}});
        makeView("");
        // Until the director starts to fade, frames run untimed and without a pause between them.
        play_.show(game::screens().loading());
        while (!director().fading()) playAndDraw();
        tap("play_btn.png");
        tap("alert_daily_bonus_button1.png");
        tap("alert_daily_bonus_button2.png");
        tap("wa1_dummy_1.png");
        pass(2);
        tap(Point{487, 66});  // the current level
        tap("alert_start_button3.png");
        pass(4);
        serveFirstCustomer();
        director().run(nullptr);
        closeView();
        return frames_;
    }

private:
    using Clock = std::chrono::steady_clock;

    static void playAndDraw() {
        director().frame();
        director().draw(view()->canvas());
        view()->present();
    }

    void frame() {
        const auto start = Clock::now();
        playAndDraw();
        // Taken before the sleep, so it holds only the work of the frame; a frame longer than
        // frameTime is followed by no pause.
        frames_.push_back(std::chrono::duration<double, std::milli>(Clock::now() - start).count());
        std::this_thread::sleep_until(start + std::chrono::microseconds(frameTime));
    }

    void pass(double time) {
        for (double passed = 0; passed < time; passed += seconds(frameTime)) frame();
    }

    void tap(Point at) {
        director().touchBegan(at);
        director().touchEnded(at);
    }

    [[noreturn]] static void fail(const std::string& reason) {
        std::fprintf(stderr, "The first session can't be played: %s\n", reason.c_str());
        _exit(1);
    }

    void tap(const std::string& picture) {  // after the animations have ended
        pass(3);
        const Node* found = play_.find(picture);
        if (!found) fail("there is no " + picture);
        tap(found->toWorld(found->centre()));
    }

    void serveFirstCustomer() {
        auto& kitchen = dynamic_cast<game::Kitchen&>(*director().scene()->children().front());
        game::Cook cook(play_, kitchen);
        // 300 taps with 0.2 s after each make the minute that the message names.
        for (int taps = 0; kitchen.stage.DoneCustomers == 0; ++taps) {
            if (taps == 300) fail("no customer is served within a minute");
            cook.tapNext();
            pass(0.2);
        }
    }

    game::Play play_;
    std::vector<double> frames_;
};

}  // namespace

std::vector<double> playFirstSession() {
    int ends[2];
    if (pipe(ends) != 0) return {};
    const pid_t player = fork();
    if (player == 0) {
        for (const double frame : Session().play())
            if (write(ends[1], &frame, sizeof frame) != sizeof frame) _exit(1);
        _exit(0);
    }
    // While the parent kept a write end open, read() would never report the end of the pipe.
    close(ends[1]);
    std::vector<double> frames;
    for (double frame = 0; read(ends[0], &frame, sizeof frame) == sizeof frame;) frames.push_back(frame);
    close(ends[0]);
    // Waiting comes after reading: a pipe holds a limited amount, and a child blocked in write()
    // would never exit.
    waitpid(player, nullptr, 0);
    return frames;
}
