// The same light from everywhere.
#pragma once
#include "platform/core/Math.h"
#include "platform/scene/Component.h"

class AmbientLightMobile : public platform::Component {
public:
    platform::Colour colorAmbient;
    float ambientIntensity = 1;
    void OnEnable() override;
};
