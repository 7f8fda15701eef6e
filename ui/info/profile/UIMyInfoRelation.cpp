#include "ui/info/profile/UIMyInfoRelation.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIMyInfoRelation)

void UIMyInfoRelation::SetRelation(VidstarController& vidstar) {
    UNBUILT;
}
