// On a red carpet, what comes next: one poses on the star, then one goes in to the film, or home.
#pragma once
#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class Control;
class SceneObject;
}  // namespace platform
class TPoseFor;

class UICarpetHint : public platform::Component {
public:
    // ---- Set by its template.
    platform::Ref<platform::SceneObject> panel, pose, doors, home;
    platform::Ref<platform::Control> leave;

    void Awake() override;
    void Update() override;

private:
    platform::Ref<TPoseFor> star_;
};
