// A layer covers the screen and hears touches and the back key, from the topmost one down until one takes them.
#pragma once

#include "engine/node.h"

namespace engine {

class Layer : public Node {
public:
    explicit Layer(bool takesAllInput = false) : modal_(takesAllInput) {}
    ~Layer() override;

    Size size() const override;  // the visible size

    // Each answers whether it took the input; what lies below then hears nothing of it, nor of its moves and its end.
    virtual bool onTouchesBegan(Point) { return false; }
    virtual void onTouchesMoved(Point) {}
    virtual void onTouchesEnded(Point) {}
    virtual bool onKeyReleased() { return false; }  // the back key, there is no other

    virtual void TouchStatus(bool on) { touchOn_ = on; }  // a listener that is off loses touches
    bool touchOn() const { return touchOn_; }
    bool modal() const { return modal_; }  // takes every touch and the back key, also while its listener is off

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
