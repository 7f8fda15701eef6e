// Finds out which thing of the world a tap meant, and tells it.
#pragma once
#include <string>
#include <vector>

#include "platform/core/Event.h"
#include "platform/scene/Component.h"

namespace platform {
class Camera;
}  // namespace platform
class TObject;

class MousePick : public platform::Component {
public:
    platform::Ref<platform::Camera> cam;
    platform::Ref<TObject> currentTObject;  // the last one that was clicked
    std::vector<std::string> mask;          // layers; none: all

    void Action();
    void OnEnable() override;
    void OnDisable() override;

private:
    platform::Subscription action_;
};
