#include "ui/missions/UIAssignEncargo.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "ui/missions/UIAssignEncargoCollaboratorButton.h"

COMPONENT(UIAssignEncargo, collaboratorButtons)

void UIAssignEncargo::Fill(Story& story, OnCollaboratorAssgined callback, bool fromEncargos) {
    UNBUILT;
}
void UIAssignEncargo::Assign() {
    UNBUILT;
}
void UIAssignEncargo::Close() {
    UNBUILT;
}
void UIAssignEncargo::OnCloseButton() {
    UNBUILT;
}
void UIAssignEncargo::OnEnable() {
    UNBUILT;
}
void UIAssignEncargo::OnDisable() {
    UNBUILT;
}
