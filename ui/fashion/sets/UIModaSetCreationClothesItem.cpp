/*
 * Registers the component, without naming any properties for templates, and defines its methods
 * for setting up, marking, hiding, clicking and pointing. Each body consists of UNBUILT alone, so
 * no argument is read and no state is kept or passed between the methods here.
 */
#include "ui/fashion/sets/UIModaSetCreationClothesItem.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/PointerEvent.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Image.h"

COMPONENT(UIModaSetCreationClothesItem)

void UIModaSetCreationClothesItem::Init(UIModaSetCreationClothes& panel, DAO::Cloth_item& cloth) {
    UNBUILT;
}
void UIModaSetCreationClothesItem::InitializeStats() {
    UNBUILT;
}
void UIModaSetCreationClothesItem::InitializeColorsIcon(
    const std::vector<platform::Ref<platform::SceneObject>>& dots,
    const std::vector<platform::Ref<platform::Image>>& dotImages, const DAO::Cloth_item& cloth,
    const DAO::Cloth_owned* owned) {
    UNBUILT;
}
void UIModaSetCreationClothesItem::MarkAsSelected(bool state) {
    UNBUILT;
}
void UIModaSetCreationClothesItem::UpdateInteractable(bool state) {
    UNBUILT;
}
bool UIModaSetCreationClothesItem::Visible() const {
    // Here the marker is used as a value that must convert to bool, while in the other methods it
    // stands as a statement.
    return UNBUILT;
}
void UIModaSetCreationClothesItem::Hide() {
    UNBUILT;
}
void UIModaSetCreationClothesItem::OnClothClicked() {
    UNBUILT;
}
void UIModaSetCreationClothesItem::SelectItem() {
    UNBUILT;
}
void UIModaSetCreationClothesItem::RemoveItem() {
    UNBUILT;
}
void UIModaSetCreationClothesItem::OnPointerEnter(platform::PointerEvent& event) {
    UNBUILT;
}
void UIModaSetCreationClothesItem::OnPointerExit(platform::PointerEvent& event) {
    UNBUILT;
}
