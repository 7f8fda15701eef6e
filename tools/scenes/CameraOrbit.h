// A camera that stays beside something and turns.
#pragma once
#include "platform/core/Math.h"
#include "platform/scene/Component.h"
#include "world/SceneRefs.h"

class CameraOrbit : public platform::Component {
public:
    void OnCameraRotate(float rx, float ry);

    // ---- Set by its template.
    Node anchor;
    float speed = 100;  // degrees a second

    void OnEnable() override;
    void Start() override;
    void Update() override;

private:
    float x = 0, y = 0;  // goes on until the next event
    platform::vec3 offset{0};
};
