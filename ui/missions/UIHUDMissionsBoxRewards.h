// Shows what a finished mission brought: money, experience, personality, one after the other.
#pragma once
#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

class UIHUDMissionsBox;

class UIHUDMissionsBoxRewards : public platform::Component {
public:
    void init(UIHUDMissionsBox& box, int money, int exp, int personality);

    void OnEnable() override;
};
