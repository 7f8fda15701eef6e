// Makes a thing glow while it is enabled.
#pragma once
#include "platform/core/Math.h"
#include "platform/scene/Component.h"

class EmissionCustomizer : public platform::Component {
public:
    void OnEnable() override;
    void OnDisable() override;

    platform::Colour color{1, 1, 1, 1};
    float visualIntensity = 10;  // it lights nothing else: that takes a Light
};
