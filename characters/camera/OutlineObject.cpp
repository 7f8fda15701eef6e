#include "characters/camera/OutlineObject.h"

#include "characters/machine/PlayerStateManager.h"
#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(OutlineObject, colorTutorial, colorOutline, isOutlined, isTutorialed, isPlayer, player)

void OutlineObject::SetOutline() {
    UNBUILT;
}
void OutlineObject::DisableOutline() {
    UNBUILT;
}
void OutlineObject::SetTutorialOutline(float timeout) {
    UNBUILT;
}
void OutlineObject::DisableTutorialOutline() {
    UNBUILT;
}
void OutlineObject::RefreshRenderers() {
    UNBUILT;
}
void OutlineObject::GrabPlayerRenderers() {
    UNBUILT;
}
void OutlineObject::Start() {
    UNBUILT;
}
void OutlineObject::LateUpdate() {
    UNBUILT;
}
void OutlineObject::OnDisable() {
    UNBUILT;
}
