#include "characters/camera/FadeObject.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"

COMPONENT(FadeObject, fadeAlfa, forward, isOverlapingPlayer)

void FadeObject::Hide() {
    UNBUILT;
}
void FadeObject::SetOpaqueMaterial(bool force) {
    UNBUILT;
}
void FadeObject::Start() {
    UNBUILT;
}
void FadeObject::Update() {
    UNBUILT;
}
void FadeObject::LateUpdate() {
    UNBUILT;
}
