#include "ui/info/profile/UIMyInfoScreenSpecific.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIMyInfoScreenSpecific)

void UIMyInfoScreenSpecific::initialize(VidstarController& vidstar) {
    UNBUILT;
}
void UIMyInfoScreenSpecific::fillUI() {
    UNBUILT;
}
void UIMyInfoScreenSpecific::hide() {
    UNBUILT;
}
