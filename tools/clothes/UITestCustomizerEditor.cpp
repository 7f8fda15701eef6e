#include "tools/clothes/UITestCustomizerEditor.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UITestCustomizerEditor)

void UITestCustomizerEditor::OnBoxClick(UITestCustomizerConverterClothBox& box) {
    UNBUILT;
}
void UITestCustomizerEditor::LoadDataExcel() {
    UNBUILT;
}
void UITestCustomizerEditor::OnFilterChanged_Sex(int index) {
    UNBUILT;
}
void UITestCustomizerEditor::OnFilterChanged_ClothType(int index) {
    UNBUILT;
}
void UITestCustomizerEditor::OnFilterChanged_Style(int index) {
    UNBUILT;
}
void UITestCustomizerEditor::OnFilterChanged_Brand(int index) {
    UNBUILT;
}
void UITestCustomizerEditor::OnFilterChanged_FamilyColor(int index) {
    UNBUILT;
}
void UITestCustomizerEditor::OnUpdateListButton() {
    UNBUILT;
}
platform::Routine UITestCustomizerEditor::ShowBoxes() {
    return UNBUILT;
}
void UITestCustomizerEditor::UpdateListFilters() {
    UNBUILT;
}
void UITestCustomizerEditor::OnDataChange_Title(std::string_view value) {
    UNBUILT;
}
void UITestCustomizerEditor::OnDataChange_Price(std::string_view value) {
    UNBUILT;
}
void UITestCustomizerEditor::OnDataChange_Order(std::string_view value) {
    UNBUILT;
}
void UITestCustomizerEditor::OnDataChange_InEditor(std::string_view value) {
    UNBUILT;
}
void UITestCustomizerEditor::OnDataChange_NumEditable_Colors(std::string_view value) {
    UNBUILT;
}
void UITestCustomizerEditor::OnDataChange_Season(int index) {
    UNBUILT;
}
void UITestCustomizerEditor::OnDataChange_Style1(int index) {
    UNBUILT;
}
void UITestCustomizerEditor::OnDataChange_Brand(int index) {
    UNBUILT;
}
void UITestCustomizerEditor::OnDataChange_Color1(int index) {
    UNBUILT;
}
void UITestCustomizerEditor::OnDataChange_Color2(int index) {
    UNBUILT;
}
void UITestCustomizerEditor::ChangeField(std::string_view field, std::string_view newvalue) {
    UNBUILT;
}
void UITestCustomizerEditor::OnDeleteClothButton() {
    UNBUILT;
}
void UITestCustomizerEditor::OnSaveAllButton() {
    UNBUILT;
}
void UITestCustomizerEditor::ShowConfirmation(std::string_view text, std::function<void(bool)> callback) {
    UNBUILT;
}
void UITestCustomizerEditor::OnConfirmationBoxYes() {
    UNBUILT;
}
void UITestCustomizerEditor::OnConfirmationBoxNo() {
    UNBUILT;
}
void UITestCustomizerEditor::Start() {
    UNBUILT;
}
