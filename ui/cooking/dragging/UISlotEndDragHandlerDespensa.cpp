/*
 * Registers this drop target as a kind of UISlotEndDragHandler and overrides the Dropped hook.
 */
#include "ui/cooking/dragging/UISlotEndDragHandlerDespensa.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/PointerEvent.h"

COMPONENT_FROM(UISlotEndDragHandlerDespensa, UISlotEndDragHandler)

void UISlotEndDragHandlerDespensa::Dropped(platform::PointerEvent& event) {
    UNBUILT;
}
