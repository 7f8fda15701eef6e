#include "ui/info/profile/UIMyInfoInventary.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIMyInfoInventary)

void UIMyInfoInventary::SetInventary(VidstarController& vidstar) {
    UNBUILT;
}
void UIMyInfoInventary::ButtonPCClicked() {
    UNBUILT;
}
void UIMyInfoInventary::ButtonHouseClicked() {
    UNBUILT;
}
