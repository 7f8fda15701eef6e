#include "characters/camera/MousePick.h"

#include "platform/core/Unbuilt.h"
#include "platform/render/Camera.h"
#include "platform/scene/ComponentType.h"

COMPONENT(MousePick, cam, mask)

void MousePick::Action() {
    UNBUILT;
}
void MousePick::OnEnable() {
    UNBUILT;
}
void MousePick::OnDisable() {
    UNBUILT;
}
