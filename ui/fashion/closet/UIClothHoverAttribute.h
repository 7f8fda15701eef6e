// One thing that a garment changes.
#pragma once
#include "platform/core/Enum.h"
#include "platform/scene/Component.h"

class UIClothHoverAttribute : public platform::Component {
public:
    ENUM_IN_CLASS(EAttributeType, int, RewardMotivation, RewardSocial, Dresscode_color, Dresscode)
    void SetAttribute(EAttributeType type, int increase, int result);
};
