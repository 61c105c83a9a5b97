// Paints on other threads, so that a picture is ready before it is first shown. Who can't wait asks the future, which
// is a deferred one: it paints at once where nobody has begun.
#pragma once

#include <condition_variable>
#include <future>
#include <mutex>
#include <thread>
#include <vector>

#include "engine/sdl/painter.h"

namespace engine {

class Painters {
public:
    Painters();
    ~Painters();  // what nobody has begun is not painted any more

    void paint(std::shared_future<Painting> painting);  // before all others; a second time does no harm

private:
    void work();

    std::mutex lock_;
    std::condition_variable wake_;
    std::vector<std::shared_future<Painting>> waiting_;
    bool closing_ = false;
    std::vector<std::thread> threads_;
};

}  // namespace engine
