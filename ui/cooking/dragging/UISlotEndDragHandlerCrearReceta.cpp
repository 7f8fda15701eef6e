/*
 * Registers this drop target with UISlotEndDragHandler as its base, so that it shares that type's
 * interface, and overrides its Dropped hook.
 */
#include "ui/cooking/dragging/UISlotEndDragHandlerCrearReceta.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/PointerEvent.h"
#include "platform/scene/SceneObject.h"

COMPONENT_FROM(UISlotEndDragHandlerCrearReceta, UISlotEndDragHandler)

void UISlotEndDragHandlerCrearReceta::init() {
    UNBUILT;
}
void UISlotEndDragHandlerCrearReceta::Dropped(platform::PointerEvent& event) {
    UNBUILT;
}
