#include "engine/sdl/painting_threads.h"

#include <algorithm>

namespace engine {

PaintingThreads::PaintingThreads() {
    const unsigned processors = std::thread::hardware_concurrency();  // half of them stay free for the game
    for (unsigned i = 0; i < std::clamp(processors / 2, 1U, 4U); ++i) threads_.emplace_back([this] { work(); });
}

PaintingThreads::~PaintingThreads() {
    {
        const std::lock_guard guard(lock_);
        closing_ = true;
    }
    wake_.notify_all();
    for (std::thread& thread : threads_) thread.join();
}

void PaintingThreads::paint(std::shared_future<Painting> painting) {
    {
        const std::lock_guard guard(lock_);
        waiting_.push_back(std::move(painting));
    }
    wake_.notify_one();
}

// Paints the picture first that was added last, so one that is needed soon only has to be added again.
void PaintingThreads::work() {
    std::unique_lock guard(lock_);
    while (true) {
        wake_.wait(guard, [this] { return closing_ || !waiting_.empty(); });
        if (closing_) break;
        std::shared_future<Painting> next = std::move(waiting_.back());
        waiting_.pop_back();
        guard.unlock();
        next.wait();
        next = {};
        guard.lock();
    }
    SDL_TLSCleanup();  // frees the error text that SDL keeps for each thread
}

}  // namespace engine
