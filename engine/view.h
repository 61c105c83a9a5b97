// The window, or the picture that stands in for one. Its canvas is what the director draws on.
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
    virtual bool savePicture(const std::string& file) = 0;  // as a PNG, or as a JPEG where its name ends so
    virtual void readInput() = 0;  // hands touches, the back key, background and foreground to director and application
    virtual bool closed() const = 0;
};

void setGlAttributes(const GlAttributes& attributes);  // for every view made afterwards

// What the next makeView makes; a program sets it before the launch.
struct ViewPlan {
    enum class Kind { window, picture, none } kind = Kind::none;
    Size size{1024, 768};
};
void planView(ViewPlan plan);
View* makeView(const std::string& title);  // none: null, and everything still runs
View* view();
void closeView();

// For pictures that the game makes or fetches under a name that another one had.
void forgetPicture(const std::string& file);
// The running scene in the screen's size, also where there is no view.
bool savePhoto(const std::string& file);

// Plays in the view, as fast as time passes, until the view is closed or the game ends.
void playInView(const std::function<void(Micros played)>& beforeFrame = {});

}  // namespace engine
