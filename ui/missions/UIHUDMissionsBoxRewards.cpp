#include "ui/missions/UIHUDMissionsBoxRewards.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIHUDMissionsBoxRewards)

void UIHUDMissionsBoxRewards::init(UIHUDMissionsBox& box, int money, int exp, int personality) {
    UNBUILT;
}
void UIHUDMissionsBoxRewards::OnEnable() {
    UNBUILT;
}
