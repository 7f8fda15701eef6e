// Notes which things of a scene are to be seen.
#pragma once
#include <vector>

#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class SceneObject;
}  // namespace platform

class GameObjectState_Register : public platform::Component {
public:
    struct VisibilityPair {
        platform::Ref<platform::SceneObject> obj;
        bool isVisible = true;
    };
    std::vector<VisibilityPair> objectList;
};
