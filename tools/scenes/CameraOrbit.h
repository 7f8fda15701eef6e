// A camera that stays beside something and turns.
#pragma once
#include "platform/core/Math.h"
#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class SceneObject;
}

class CameraOrbit : public platform::Component {
public:
    void OnCameraRotate(float rx, float ry);
    platform::vec3 getHitPoint(platform::vec3 pos) const;  // of the ground, under that place of the screen

    // ---- Set by its template.
    platform::Ref<platform::SceneObject> anchor;
    float speed = 100;  // degrees a second

    void OnEnable() override;
    void OnDisable() override;
    void Start() override;
    void Update() override;
};
