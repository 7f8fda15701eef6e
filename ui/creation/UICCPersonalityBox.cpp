#include "ui/creation/UICCPersonalityBox.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "ui/creation/CharacterCreation.h"
#include "ui/creation/UICCPersonality.h"

COMPONENT(UICCPersonalityBox, cc, uiPersonality, selectedByDefault, perk)

void UICCPersonalityBox::Fill(VidstarDAO::Perks perk, bool selected) {
    UNBUILT;
}
void UICCPersonalityBox::OnClick() {
    UNBUILT;
}
void UICCPersonalityBox::OnHover() {
    UNBUILT;
}
void UICCPersonalityBox::Start() {
    UNBUILT;
}
