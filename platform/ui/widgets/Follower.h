// Keeps a widget over a thing of the scene: a name above a head, a menu around a computer. It hides
// while the thing is behind the camera.
//     <Label text="Mia" anchor="TopLeft"><Follower target="Mia" above="1.9"/></Label>
#pragma once
#include "platform/scene/Component.h"
#include "platform/ui/Length.h"

namespace platform {

class Follower : public Component {
public:
    Ref<SceneObject> target;
    float above = 0;       // metres over its place
    Sides keepInside{-1};  // 0 or more: stays that far from the edges of the screen
    void LateUpdate() override;
};

}  // namespace platform
