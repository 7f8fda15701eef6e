#include "ui/fashion/workshops/UIModaSetCreationHairItem.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/PointerEvent.h"
#include "platform/ui/widgets/Button.h"

COMPONENT(UIModaSetCreationHairItem)

void UIModaSetCreationHairItem::Init(UIModaHairStyleWorkSpace& manager, DAO::Cloth_item& hair,
                                     bool isAvailable, std::string requirement) {
    UNBUILT;
}
void UIModaSetCreationHairItem::SetDefaultValues() {
    UNBUILT;
}
void UIModaSetCreationHairItem::OnChosenHair() {
    UNBUILT;
}
void UIModaSetCreationHairItem::SelectHair(bool selected) {
    UNBUILT;
}
platform::Routine UIModaSetCreationHairItem::HidingRequiredInfo() {
    UNBUILT;
    co_return;
}
void UIModaSetCreationHairItem::OnPointerEnter(platform::PointerEvent& event) {
    UNBUILT;
}
void UIModaSetCreationHairItem::OnPointerExit(platform::PointerEvent& event) {
    UNBUILT;
}
