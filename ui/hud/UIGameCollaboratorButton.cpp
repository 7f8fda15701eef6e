#include "ui/hud/UIGameCollaboratorButton.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIGameCollaboratorButton)

void UIGameCollaboratorButton::Init(int index, VidstarController* vidstar, UIUserInfo& parent) {
    UNBUILT;
}
void UIGameCollaboratorButton::Clear() {
    UNBUILT;
}
void UIGameCollaboratorButton::UpdateSelectState(std::int64_t selectedId) {
    UNBUILT;
}
void UIGameCollaboratorButton::OnSelectButton() {
    UNBUILT;
}
void UIGameCollaboratorButton::Select() {
    UNBUILT;
}
void UIGameCollaboratorButton::CheckBoxPriorities(VidstarBoxState state) {
    UNBUILT;
}
void UIGameCollaboratorButton::OncolaboratorContractChange(const Event_CollaboratorContractChange& message) {
    UNBUILT;
}
void UIGameCollaboratorButton::OnEnable() {
    UNBUILT;
}
void UIGameCollaboratorButton::OnDisable() {
    UNBUILT;
}
void UIGameCollaboratorButton::Update() {
    UNBUILT;
}
