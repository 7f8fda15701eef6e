#include "ui/creation/UICCMain.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Field.h"
#include "ui/creation/CharacterCreation.h"
#include "ui/creation/UICCCanales.h"
#include "ui/creation/UICCEditor.h"
#include "ui/creation/UICCName.h"
#include "ui/creation/UICCPersonality.h"

COMPONENT(UICCMain, cc, uiEditor, uiPersonality, uiChannels, uiName, inputName, inputChannel)

void UICCMain::ChangeState(STATE newState) {
    UNBUILT;
}
void UICCMain::OnButtonNext() {
    UNBUILT;
}
void UICCMain::OnButtonPrevious() {
    UNBUILT;
}
void UICCMain::ShowAlert() {
    UNBUILT;
}
void UICCMain::StartGame() {
    UNBUILT;
}
void UICCMain::generateRandomName() {
    UNBUILT;
}
void UICCMain::generateRandomChannel() {
    UNBUILT;
}
void UICCMain::Start() {
    UNBUILT;
}
void UICCMain::OnDestroy() {
    UNBUILT;
}
