#include "ui/info/profile/UIMyInfoPerk.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIMyInfoPerk)

void UIMyInfoPerk::SetPerk(int perk) {
    UNBUILT;
}
