#include "ui/hud/UIStatInfo.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIStatInfo, stat, speedRed)

void UIStatInfo::Update() {
    UNBUILT;
}
