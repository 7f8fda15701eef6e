// A mark on the screen over a place in the world.
#pragma once
#include "platform/core/Math.h"
#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class SceneObject;
}

class CanvasLookAtCam : public platform::Component {
public:
    void setPosition(platform::vec3 pos);
    void Hide();

    // ---- Set by its template.
    platform::Ref<platform::SceneObject> follow;

    void Start() override;
    void Update() override;
};
