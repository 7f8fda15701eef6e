#include "ui/widgets/HoverFansStates.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"

COMPONENT_FROM(HoverFansStates, NewHover, fanStates, fanStatesHovers)

void HoverFansStates::ActiveHover() {
    UNBUILT;
}
