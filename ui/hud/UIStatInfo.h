// One need of the selected Vidstar as a bar: green, blue, or blinking red.
#pragma once
#include "platform/core/Enum.h"
#include "platform/scene/Component.h"

class UIStatInfo : public platform::Component {
public:
    ENUM_IN_CLASS(EStat, int, ENERGY, FOOD, SOCIAL, MOTIVATION)

    // ---- Set by its template.
    EStat stat = EStat::ENERGY;
    float speedRed = 2.5f;  // of the blinking

    void Update() override;
};
