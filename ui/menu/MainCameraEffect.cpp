#include "ui/menu/MainCameraEffect.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(MainCameraEffect)

void MainCameraEffect::Start() {
    UNBUILT;
}
void MainCameraEffect::Update() {
    UNBUILT;
}
