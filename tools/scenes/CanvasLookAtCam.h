// A mark on the screen over a place in the world. It is hidden until it gets one.
#pragma once
#include "platform/core/Math.h"
#include "platform/scene/Component.h"
#include "world/SceneRefs.h"

class CanvasLookAtCam : public platform::Component {
public:
    void setPosition(platform::vec3 pos);
    void Hide();

    // ---- Set by its template.
    Node follow;  // then it stays a metre above that

    void Start() override;
    void Update() override;
};
