#include "ui/cooking/GastronomiaItem.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Switch.h"

COMPONENT(GastronomiaItem)

void GastronomiaItem::Active() {
    UNBUILT;
}
void GastronomiaItem::DesActive() {
    UNBUILT;
}
