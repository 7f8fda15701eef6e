// Keeps a widget over a thing of the scene: a name above a head, a menu around a computer. It hides
// while the thing is behind the camera.
//     <Label text="Mia" anchor="TopLeft"><Follower target="Mia" above="1.9"/></Label>
#pragma once
#include <functional>

#include "platform/scene/Component.h"
#include "platform/ui/Length.h"

namespace platform {

class Widget;

class Follower : public Component {
public:
    Ref<SceneObject> target;
    float above = 0;                           // metres over its place
    float beside = 0;                          // more than 0: so far beside it, where there is room
    Sides keepInside{-1};                      // 0 or more: stays that far from the edges of the screen
    std::function<bool(const Rect&)> isTaken;  // it turns around its thing to where this is false
    void LateUpdate() override;

private:
    bool IsFree(const Rect& box) const;
    vec2 Inside(vec2 corner, vec2 size) const;
    float TurnToFree(vec2 thing, vec2 away, vec2 size) const;
    float StepAside(float middle, float width);

    bool isLeft_ = false;
    float turn_ = 0, wantedTurn_ = 0;  // around its thing, in radians
};

}  // namespace platform
