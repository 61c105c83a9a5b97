// Answers for every picture and figure that is not there: how large it is, where it is tapped, what to draw and how it
// moves. The table is the folder resources/stand-ins; its README tells how to write an entry.
#pragma once

#include <string>
#include <vector>

#include "engine/geometry.h"

namespace engine {

// The size of a picture: of the file where there is one, else of its stand-in.
Size pictureSize(const std::string& file);

// The tap box of a skeleton about its root, and the length of its animations.
Rect skeletonBox(const std::string& file);
float skeletonAnimationSeconds(const std::string& file, const std::string& animation);

// Whether the table has an entry of its own for a name, so that a test can tell what would be drawn as a grey box.
bool hasStandIn(const std::string& name);

}  // namespace engine
