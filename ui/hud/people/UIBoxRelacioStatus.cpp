#include "ui/hud/people/UIBoxRelacioStatus.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIBoxRelacioStatus)

void UIBoxRelacioStatus::CheckData() {
    UNBUILT;
}
void UIBoxRelacioStatus::Dismiss() {
    UNBUILT;
}
void UIBoxRelacioStatus::startAnimArrows(float relDelta) {
    UNBUILT;
}
void UIBoxRelacioStatus::CheckIfFriendIsCollaborator() {
    UNBUILT;
}
void UIBoxRelacioStatus::UpdateBarImage() {
    UNBUILT;
}
void UIBoxRelacioStatus::EnableCosmetic() {
    UNBUILT;
}
void UIBoxRelacioStatus::DisableCosmetic() {
    UNBUILT;
}
void UIBoxRelacioStatus::OnDisable() {
    UNBUILT;
}
void UIBoxRelacioStatus::Update() {
    UNBUILT;
}
