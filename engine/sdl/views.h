// The views that SDL makes: a window, and a picture in memory.
#pragma once

#include <memory>
#include <string>

#include "engine/view.h"

namespace engine {

std::unique_ptr<View> makePictureView(Size size);
// Returns null if no window can be opened.
std::unique_ptr<View> makeWindowView(const std::string& title, Size size, const GlAttributes& attributes);

}  // namespace engine
