// On a red carpet, what comes next: one poses on the star, then the doors are open.
#pragma once
#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class SceneObject;
}
class TPoseFor;

class UICarpetHint : public platform::Component {
public:
    // ---- Set by its template.
    platform::Ref<platform::SceneObject> panel, pose, doors;

    void Update() override;

private:
    platform::Ref<TPoseFor> star_;
};
