#include "ui/creation/UICCEditor.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "ui/creation/CharacterCreation.h"
#include "ui/framework/UIBackToMenu.h"

COMPONENT(UICCEditor, cc, goPanelSex, goPanelOther, alertPanel)

void UICCEditor::OnEnter() {
    UNBUILT;
}
void UICCEditor::OnCancel() {
    UNBUILT;
}
void UICCEditor::OnButtonSex() {
    UNBUILT;
}
void UICCEditor::OnButtonHair() {
    UNBUILT;
}
void UICCEditor::OnButtonEyes() {
    UNBUILT;
}
void UICCEditor::OnButtonMouth() {
    UNBUILT;
}
void UICCEditor::OnButtonBeard() {
    UNBUILT;
}
void UICCEditor::OnButtonJacket() {
    UNBUILT;
}
void UICCEditor::OnButtonDress() {
    UNBUILT;
}
void UICCEditor::OnButtonTorso() {
    UNBUILT;
}
void UICCEditor::OnButtonLegs() {
    UNBUILT;
}
void UICCEditor::OnButtonShoes() {
    UNBUILT;
}
void UICCEditor::OnButtonHat() {
    UNBUILT;
}
void UICCEditor::OnButtonGlasses() {
    UNBUILT;
}
void UICCEditor::ActivateButtonAndMenu(int numButton, ClothType menutype) {
    UNBUILT;
}
void UICCEditor::OnActiveButton(int but) {
    UNBUILT;
}
void UICCEditor::OnActiveNextButton() {
    UNBUILT;
}
void UICCEditor::OnMenuNavigation(int dir) {
    UNBUILT;
}
void UICCEditor::OnbuttonRandomAvatar() {
    UNBUILT;
}
void UICCEditor::Fill(ClothType type, int sex) {
    UNBUILT;
}
void UICCEditor::FillSex(bool isRandom) {
    UNBUILT;
}
void UICCEditor::FillHairColors(ClothType type) {
    UNBUILT;
}
void UICCEditor::EquipSelected(bool applyCharacter) {
    UNBUILT;
}
void UICCEditor::TriggerPlayeranimation(ClothType bodyType) {
    UNBUILT;
}
void UICCEditor::Awake() {
    UNBUILT;
}
