#include "ui/creation/UICCPersonality.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Button.h"
#include "ui/creation/CharacterCreation.h"
#include "ui/creation/UICCPersonalityBox.h"

COMPONENT(UICCPersonality, cc, buttonNext, boxes)

void UICCPersonality::OnEnter() {
    UNBUILT;
}
void UICCPersonality::FillBoxes() {
    UNBUILT;
}
void UICCPersonality::OnToggleChanged(int index) {
    UNBUILT;
}
void UICCPersonality::Start() {
    UNBUILT;
}
