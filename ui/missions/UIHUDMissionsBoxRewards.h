// Shows what a finished mission brought: money, experience, personality, one after the other.
#pragma once
#include "platform/core/Ref.h"
#include "platform/core/Routine.h"
#include "platform/scene/Component.h"

namespace platform {
class Counter;
}
class UIHUDMissionsBox;

class UIHUDMissionsBoxRewards : public platform::Component {
public:
    void init(UIHUDMissionsBox& box, int money, int exp, int personality);

    // ---- Set by its template.
    platform::Ref<platform::Counter> moneyBox, expBox, personalityBox;

    void OnEnable() override;

private:
    platform::Routine ShowRewards(platform::Ref<UIHUDMissionsBox> box, bool hasMoney, bool hasExperience,
                                  bool hasPersonality);
};
