// A good or a bad mark.
#pragma once
#include "platform/scene/Component.h"

namespace platform {
class SceneObject;
}  // namespace platform

class UIModaMiniGameHeaderItemScore : public platform::Component {
public:
    platform::Ref<platform::SceneObject> goodBox, badBox;
    void Init(bool isGood);
};
