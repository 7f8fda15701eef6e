#include "services/startup/SwitchVisibilityByPlatform.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(SwitchVisibilityByPlatform, platformToShowAt)

void SwitchVisibilityByPlatform::OnGameInputChanged() {
    UNBUILT;
}
void SwitchVisibilityByPlatform::OnEnable() {
    UNBUILT;
}
