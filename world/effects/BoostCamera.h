// On a camera: an effect before it while all goes as well as it can.
#pragma once
#include "platform/scene/Component.h"
#include "world/SceneRefs.h"

class BoostCamera : public platform::Component {
public:
    void ActivarBoost();
    void DesActivarBoost();

    Node boost;
};
