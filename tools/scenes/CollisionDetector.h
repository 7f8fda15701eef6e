// Shows a mark while somebody named "entrador" is inside.
#pragma once
#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

class CanvasLookAtCam;

class CollisionDetector : public platform::Component {
public:
    // ---- Set by its template.
    platform::Ref<CanvasLookAtCam> detect;

    void OnTriggerEnter(platform::Collider& other) override;
    void OnTriggerExit(platform::Collider& other) override;
};
