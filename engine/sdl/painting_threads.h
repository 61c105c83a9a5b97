// Paints pictures on other threads, so that they are ready before they are first shown. A canvas that needs a picture
// at once waits for its future. The future is deferred: if no thread has begun it, the canvas paints the picture
// itself.
#pragma once

#include <condition_variable>
#include <future>
#include <mutex>
#include <thread>
#include <vector>

#include "engine/sdl/painter.h"

namespace engine {

class PaintingThreads {
public:
    PaintingThreads();
    ~PaintingThreads();  // drops the pictures that no thread has begun

    void paint(std::shared_future<Painting> painting);  // paints it next; call it again to move it to the front

private:
    void work();

    std::mutex lock_;
    std::condition_variable wake_;
    std::vector<std::shared_future<Painting>> waiting_;
    bool closing_ = false;
    std::vector<std::thread> threads_;
};

}  // namespace engine
