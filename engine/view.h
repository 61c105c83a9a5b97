// The window, or a picture in memory that replaces it. The director draws on its canvas.
#pragma once

#include <functional>
#include <string>

#include "engine/application.h"
#include "engine/canvas.h"
#include "engine/time.h"

namespace engine {

class View {
public:
    virtual ~View() = default;
    virtual Canvas& canvas() = 0;
    virtual void present() = 0;
    virtual void readInput() = 0;  // sends input to the director and background events to the application
    virtual bool closed() const = 0;
};

void setGlAttributes(const GlAttributes& attributes);  // for windows that are opened afterwards

// The kind and size of the view that makeView() creates. Set it before the launch.
struct ViewPlan {
    enum class Kind { window, picture, none } kind = Kind::none;
    Size size{1024, 768};
};
void planView(ViewPlan plan);
View* makeView(const std::string& title);  // null for Kind::none, and if no window can be opened
View* view();
void closeView();

// Call this after a picture file has been replaced.
void forgetPicture(const std::string& file);
// Saves a picture of the current scene in the size of the screen: as a JPEG if the name ends with .jpg, otherwise as a
// PNG. Needs no view.
bool savePhoto(const std::string& file);

// Runs the game in real time until the view is closed or the game ends.
void playInView(const std::function<void(Micros played)>& beforeFrame = {});

}  // namespace engine
