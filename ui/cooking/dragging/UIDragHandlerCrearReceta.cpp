/*
 * Registers UIDragHandlerCrearReceta as a kind of UIDragHandler. It overrides the hooks OnBeginD,
 * OnD and OnEndD and leaves the base's own drag events as they are; each body here consists of
 * UNBUILT alone.
 */
#include "ui/cooking/dragging/UIDragHandlerCrearReceta.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/PointerEvent.h"

COMPONENT_FROM(UIDragHandlerCrearReceta, UIDragHandler)

void UIDragHandlerCrearReceta::init() {
    UNBUILT;
}
const DAO::Cocina_ingrediente_data* UIDragHandlerCrearReceta::GetIngrediente() const {
    return UNBUILT;
}
void UIDragHandlerCrearReceta::NoPuedoDrop(int c) {
    UNBUILT;
}
void UIDragHandlerCrearReceta::OnBeginD(platform::PointerEvent& event) {
    UNBUILT;
}
void UIDragHandlerCrearReceta::OnD(platform::PointerEvent& event) {
    UNBUILT;
}
void UIDragHandlerCrearReceta::OnEndD(platform::PointerEvent& event) {
    UNBUILT;
}
