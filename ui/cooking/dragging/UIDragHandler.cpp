/*
 * Registers UIDragHandler as a component and defines its three drag events, whose bodies consist
 * of the UNBUILT macro alone.
 */
#include "ui/cooking/dragging/UIDragHandler.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/PointerEvent.h"

COMPONENT(UIDragHandler)

void UIDragHandler::OnBeginDrag(platform::PointerEvent& event) {
    UNBUILT;
}
void UIDragHandler::OnDrag(platform::PointerEvent& event) {
    UNBUILT;
}
void UIDragHandler::OnEndDrag(platform::PointerEvent& event) {
    UNBUILT;
}
