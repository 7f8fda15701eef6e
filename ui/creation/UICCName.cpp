#include "ui/creation/UICCName.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Field.h"
#include "ui/creation/CharacterCreation.h"

COMPONENT(UICCName, cc, inputText, inputChannelName, buttonNext)

void UICCName::RefreshData() {
    UNBUILT;
}
void UICCName::OnPointerEnter(int nameFocus) {
    UNBUILT;
}
void UICCName::OnRandom() {
    UNBUILT;
}
void UICCName::Update() {
    UNBUILT;
}
void UICCName::OnEnable() {
    UNBUILT;
}
void UICCName::OnDisable() {
    UNBUILT;
}
