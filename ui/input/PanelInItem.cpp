#include "ui/input/PanelInItem.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(PanelInItem)

void PanelInItem::OnEnable() {
    UNBUILT;
}
void PanelInItem::OnDisable() {
    UNBUILT;
}
