#include "ui/framework/UIOptionsScreen.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Label.h"
#include "ui/framework/UIOptionsScreen_PanelControls.h"

COMPONENT_FROM(UIOptionsScreen, UIGenericScreen, mainPanel, gameControls, exitConfirmPanel,
               exitConfirmText, exitConfirmAcceptText, exitConfirmCancelText)

void UIOptionsScreen::OnButtonContinue() {
    UNBUILT;
}
void UIOptionsScreen::OnButtonBack() {
    UNBUILT;
}
void UIOptionsScreen::OnButtonOptions() {
    UNBUILT;
}
void UIOptionsScreen::OnButtonControls() {
    UNBUILT;
}
void UIOptionsScreen::OnButtonSave() {
    UNBUILT;
}
void UIOptionsScreen::OnButtonSaveExit() {
    UNBUILT;
}
void UIOptionsScreen::OnButtonExit() {
    UNBUILT;
}
void UIOptionsScreen::OnAcceptExitButton() {
    UNBUILT;
}
void UIOptionsScreen::OnCancelExitButton() {
    UNBUILT;
}
void UIOptionsScreen::SaveExitPS4() {
    UNBUILT;
}
void UIOptionsScreen::ShowConfirmPopup(std::string_view textLiteral, std::string_view textAccept,
                                       std::string_view textCancel) {
    UNBUILT;
}
void UIOptionsScreen::In(delegate_InFinished callback) {
    UNBUILT;
}
void UIOptionsScreen::Out(delegate_OutFinished callback) {
    UNBUILT;
}
void UIOptionsScreen::FillData() {
    UNBUILT;
}
void UIOptionsScreen::Awake() {
    UNBUILT;
}
void UIOptionsScreen::OnDisable() {
    UNBUILT;
}
void UIOptionsScreen::Update() {
    UNBUILT;
}
