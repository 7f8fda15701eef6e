// Bigger or smaller on screens of another shape.
#pragma once

#include "platform/scene/Component.h"

class UIScaler : public platform::Component {
public:
    float factorScaler_4_3 = 1, factorScaler_16_9 = 1, factorScaler_16_10 = 1;
    void Awake() override;
    void OnEnable() override;
    void OnDisable() override;

private:
    float originalScale = 1;
};
