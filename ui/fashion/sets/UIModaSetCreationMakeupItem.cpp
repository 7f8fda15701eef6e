/*
 * Registers the component without template fields and gives its methods bodies made of UNBUILT
 * alone, so they use neither their arguments nor the make-up pointer.
 */
#include "ui/fashion/sets/UIModaSetCreationMakeupItem.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/PointerEvent.h"

COMPONENT(UIModaSetCreationMakeupItem)

void UIModaSetCreationMakeupItem::Init(UIModaSetCreationMakeup& panel, const DAO::Moda_makeup_data& makeup) {
    UNBUILT;
}
void UIModaSetCreationMakeupItem::SelectItem() {
    UNBUILT;
}
void UIModaSetCreationMakeupItem::MarkAsSelected(bool state) {
    UNBUILT;
}
bool UIModaSetCreationMakeupItem::Visible() const {
    // UNBUILT has to work as an expression that converts to bool here, not just as a statement.
    return UNBUILT;
}
void UIModaSetCreationMakeupItem::Hide() {
    UNBUILT;
}
void UIModaSetCreationMakeupItem::OnPointerEnter(platform::PointerEvent& event) {
    UNBUILT;
}
void UIModaSetCreationMakeupItem::OnPointerExit(platform::PointerEvent& event) {
    UNBUILT;
}
