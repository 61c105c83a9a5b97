/*
 * Owns the one application object; application() returns null until one is stored.
 */
#include "engine/application.h"

namespace engine {
namespace {
std::unique_ptr<Application> held;
}

void holdApplication(std::unique_ptr<Application> application) { held = std::move(application); }

Application* application() { return held.get(); }

}  // namespace engine
