// The persistent root of what all scenes share. A scene may bring a copy: only the first one stays.
#pragma once
#include <vector>

#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class SceneObject;
}  // namespace platform

class CommonClon : public platform::Component {
public:
    static platform::Ref<CommonClon> instance;
    static void CheckAvailability();
    void Check();  // shows or hides its children as the open scene needs them
    void Awake() override;

private:
    struct Child {
        platform::Ref<platform::SceneObject> object;
        bool wasActive;
    };
    std::vector<Child> children_;
    bool isNoted_ = false;
};
