// An older kind of card: closes by itself.
#pragma once

#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class SceneObject;
}  // namespace platform

class Hover : public platform::Component {
public:
    platform::Ref<platform::SceneObject> myObject;
    bool isOpen = false;
    double timeCount = 0;
    void HideHover();
    void Awake() override;
    void Update() override;
};
