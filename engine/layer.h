// A layer is a node that covers the screen and receives touches and the back key. The topmost layer is asked first;
// input that a layer accepts does not reach the layers below it.
#pragma once

#include "engine/node.h"

namespace engine {

class Layer : public Node {
public:
    explicit Layer(bool takesAllInput = false) : modal_(takesAllInput) {}
    ~Layer() override;

    Size size() const override;  // the visible size

    // Return true to accept a touch or the key. Every layer asked about a touch also receives its moves and its end.
    virtual bool onTouchesBegan(Point) { return false; }
    virtual void onTouchesMoved(Point) {}
    virtual void onTouchesEnded(Point) {}
    virtual bool onKeyReleased() { return false; }  // the back key, the only key that the engine reports

    virtual void TouchStatus(bool on) { touchOn_ = on; }  // touches that arrive while it is off are lost
    bool touchOn() const { return touchOn_; }
    bool modal() const { return modal_; }  // no input reaches the layers below it, even while TouchStatus is off

private:
    bool modal_;
    bool touchOn_ = true;
};

class Scene final : public Node {
public:
    Scene() { scene_ = this; }
    template <std::derived_from<Node> T>
    static std::unique_ptr<Scene> with(std::unique_ptr<T> layer) {
        auto scene = std::make_unique<Scene>();
        if (layer) scene->add(std::move(layer));
        return scene;
    }
};
using SceneMaker = std::function<std::unique_ptr<Scene>()>;

}  // namespace engine
