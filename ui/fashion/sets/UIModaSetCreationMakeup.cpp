#include "ui/fashion/sets/UIModaSetCreationMakeup.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"

COMPONENT(UIModaSetCreationMakeup)

void UIModaSetCreationMakeup::Init(UIModaSetCreationClothes& clothesPanel) {
    UNBUILT;
}
void UIModaSetCreationMakeup::SetUp() {
    UNBUILT;
}
void UIModaSetCreationMakeup::Hide() {
    UNBUILT;
}
void UIModaSetCreationMakeup::PopulateList() {
    UNBUILT;
}
void UIModaSetCreationMakeup::ShowNewBox(const DAO::Moda_makeup_data& makeup) {
    UNBUILT;
}
void UIModaSetCreationMakeup::HideAllBoxes() {
    UNBUILT;
}
void UIModaSetCreationMakeup::SelectMakeup(const DAO::Moda_makeup_data& makeup) {
    UNBUILT;
}
void UIModaSetCreationMakeup::PreviewMakeup(platform::Ref<platform::SceneObject> anchor,
                                            const DAO::Moda_makeup_data& makeup) {
    UNBUILT;
}
void UIModaSetCreationMakeup::ClearPreviewMakeup() {
    UNBUILT;
}
