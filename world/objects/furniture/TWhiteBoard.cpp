#include "world/objects/furniture/TWhiteBoard.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(TWhiteBoard, TActionObject, alert_new_story, papersParent)

void TWhiteBoard::Start() {
    UNBUILT;
}
void TWhiteBoard::OnEnable() {
    UNBUILT;
}
void TWhiteBoard::OnDisable() {
    UNBUILT;
}
void TWhiteBoard::ClickedObject(platform::vec3) {
    UNBUILT;
}
void TWhiteBoard::OnActionClicked(int) {
    UNBUILT;
}
void TWhiteBoard::UpdateNetworkStories() {
    UNBUILT;
}
