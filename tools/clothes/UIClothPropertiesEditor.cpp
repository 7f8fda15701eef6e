#include "tools/clothes/UIClothPropertiesEditor.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "tools/clothes/CharacterCustomizerTest.h"

COMPONENT(UIClothPropertiesEditor, cctest)

platform::Routine UIClothPropertiesEditor::InitEditor() {
    return UNBUILT;
}
void UIClothPropertiesEditor::ClothItemChanged(DAO::Cloth_item* current_temp) {
    UNBUILT;
}
void UIClothPropertiesEditor::ChangeField(std::string_view field, std::string_view newvalue) {
    UNBUILT;
}
void UIClothPropertiesEditor::ChangeField(DAO::Cloth_item& item, std::string_view field,
                                          std::string_view newvalue) {
    UNBUILT;
}
void UIClothPropertiesEditor::UpdateCurrentClothAndStoreColors() {
    UNBUILT;
}
void UIClothPropertiesEditor::UpdateAvatarDescriptor() {
    UNBUILT;
}
void UIClothPropertiesEditor::SaveAll() {
    UNBUILT;
}
void UIClothPropertiesEditor::DeleteEntry() {
    UNBUILT;
}
void UIClothPropertiesEditor::availableChanged() {
    UNBUILT;
}
void UIClothPropertiesEditor::orderChanged() {
    UNBUILT;
}
void UIClothPropertiesEditor::titleChanged() {
    UNBUILT;
}
void UIClothPropertiesEditor::priceChanged() {
    UNBUILT;
}
void UIClothPropertiesEditor::sexChanged() {
    UNBUILT;
}
void UIClothPropertiesEditor::buyLocationChanged() {
    UNBUILT;
}
void UIClothPropertiesEditor::levelChanged() {
    UNBUILT;
}
void UIClothPropertiesEditor::style1Changed() {
    UNBUILT;
}
void UIClothPropertiesEditor::style2Changed() {
    UNBUILT;
}
void UIClothPropertiesEditor::seasonChanged() {
    UNBUILT;
}
void UIClothPropertiesEditor::brandChanged() {
    UNBUILT;
}
void UIClothPropertiesEditor::dresscodeChanged() {
    UNBUILT;
}
void UIClothPropertiesEditor::storeIconchanged() {
    UNBUILT;
}
void UIClothPropertiesEditor::prefabchanged() {
    UNBUILT;
}
void UIClothPropertiesEditor::texturechanged() {
    UNBUILT;
}
void UIClothPropertiesEditor::numcolorsChanged() {
    UNBUILT;
}
void UIClothPropertiesEditor::color1changed() {
    UNBUILT;
}
void UIClothPropertiesEditor::color2changed() {
    UNBUILT;
}
void UIClothPropertiesEditor::isbootChanged() {
    UNBUILT;
}
void UIClothPropertiesEditor::ButtonSexChange() {
    UNBUILT;
}
void UIClothPropertiesEditor::ButtonModelPrev() {
    UNBUILT;
}
void UIClothPropertiesEditor::ButtonModelNext() {
    UNBUILT;
}
void UIClothPropertiesEditor::ButtonVarPrev() {
    UNBUILT;
}
void UIClothPropertiesEditor::ButtonVarNext() {
    UNBUILT;
}
void UIClothPropertiesEditor::ButtonColorPrev() {
    UNBUILT;
}
void UIClothPropertiesEditor::ButtonColorNext() {
    UNBUILT;
}
void UIClothPropertiesEditor::ButtonModelPlus() {
    UNBUILT;
}
void UIClothPropertiesEditor::ButtonVarPlus() {
    UNBUILT;
}
void UIClothPropertiesEditor::ButtonColorPlus() {
    UNBUILT;
}
void UIClothPropertiesEditor::Update() {
    UNBUILT;
}
