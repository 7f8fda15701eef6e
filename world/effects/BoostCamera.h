// Switches an effect of a camera.
#pragma once
#include "platform/scene/Component.h"
#include "world/SceneRefs.h"

class BoostCamera : public platform::Component {
public:
    void Start() override;
    void ActivarBoost();
    void DesActivarBoost();

    Node boost;
};
