/*
 * Registers the drop target as a component type and defines its OnDrop override.
 */
#include "ui/cooking/dragging/UISlotEndDragHandler.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/PointerEvent.h"

COMPONENT(UISlotEndDragHandler)

void UISlotEndDragHandler::OnDrop(platform::PointerEvent& event) {
    UNBUILT;
}
