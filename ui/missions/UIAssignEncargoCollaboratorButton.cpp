#include "ui/missions/UIAssignEncargoCollaboratorButton.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIAssignEncargoCollaboratorButton)

void UIAssignEncargoCollaboratorButton::Init(VidstarController* vidstar, UIAssignEncargo& parent) {
    UNBUILT;
}
void UIAssignEncargoCollaboratorButton::OnSelectButton() {
    UNBUILT;
}
