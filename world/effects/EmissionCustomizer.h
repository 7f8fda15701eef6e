// Makes a thing glow while it is enabled.
#pragma once
#include "platform/core/Math.h"
#include "platform/scene/Component.h"

class EmissionCustomizer : public platform::Component {
public:
    void Start() override;
    void Update() override;
    void OnDisable() override;

    platform::Colour color{1, 1, 1, 1};
    float realIntensity = 1, visualIntensity = 10;
};
