// On somebody: what stands between them and the camera fades.
#pragma once
#include <string>
#include <vector>

#include "platform/scene/Component.h"

namespace platform {
class SceneObject;
}  // namespace platform

class AutoFade : public platform::Component {
public:
    platform::Ref<platform::SceneObject> origin;
    std::vector<std::string> mask;  // layers of what may fade; none: all
    void Update() override;
};
