#include "ui/input/OnEnableReset.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(OnEnableReset)

void OnEnableReset::OnEnable() {
    UNBUILT;
}
