#include "ui/widgets/HoverRelations.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"

COMPONENT_FROM(HoverRelations, NewHover, relationTypes)

void HoverRelations::ActiveHover() {
    UNBUILT;
}
