#include "ui/menu/UIMain.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Button.h"

COMPONENT_FROM(UIMain, UIMainScreen)

bool UIMain::Test_CameThroughMainMenu = false;

void UIMain::Init() {
    UNBUILT;
}
void UIMain::LoadLastGame() {
    UNBUILT;
}
void UIMain::OnButtonContinueClicked() {
    UNBUILT;
}
void UIMain::OnButtonNewClicked() {
    UNBUILT;
}
void UIMain::OnButtonLoadClicked() {
    UNBUILT;
}
void UIMain::OnButtonOptionsClicked() {
    UNBUILT;
}
void UIMain::OnButtonQuitClicked() {
    UNBUILT;
}
void UIMain::OnButtonFacebook() {
    UNBUILT;
}
void UIMain::OnButtonTwitter() {
    UNBUILT;
}
void UIMain::OnButtonInstagram() {
    UNBUILT;
}
void UIMain::OnButtonYoutube() {
    UNBUILT;
}
