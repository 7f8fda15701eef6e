#include "ui/widgets/NewHover.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"

COMPONENT(NewHover, myObject)

void NewHover::DisableHover() {
    UNBUILT;
}
void NewHover::OnDisable() {
    UNBUILT;
}
