/*
 * Registers this component type with UIDragHandler as its base and defines its overrides of the
 * drag callbacks, which take the pointer event by reference.
 */
#include "ui/cooking/dragging/UIDragHandlerDespensa.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/PointerEvent.h"

COMPONENT_FROM(UIDragHandlerDespensa, UIDragHandler)

void UIDragHandlerDespensa::initPosition() {
    UNBUILT;
}
void UIDragHandlerDespensa::OnBeginD(platform::PointerEvent& event) {
    UNBUILT;
}
void UIDragHandlerDespensa::OnD(platform::PointerEvent& event) {
    UNBUILT;
}
void UIDragHandlerDespensa::OnEndD(platform::PointerEvent& event) {
    UNBUILT;
}
