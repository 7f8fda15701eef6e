// A wall or a shelf that becomes see-through while it stands between the camera and somebody.
#pragma once
#include "platform/scene/Component.h"

namespace platform {
class SceneObject;
}  // namespace platform

class FadeObject : public platform::Component {
public:
    float fadeAlfa = .2f;                          // what is left of it
    platform::Ref<platform::SceneObject> forward;  // looks away from its back: it fades when seen from there

    void Hide();  // for this frame
    void SetOpaqueMaterial(bool force);

    bool isOverlapingPlayer = false;
    void Start() override;
    void Update() override;
    void LateUpdate() override;
};
