#include "world/objects/outside/TPoseFor.h"

#include "platform/animation/Animator.h"
#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/space/Collider.h"

COMPONENT_FROM(TPoseFor, TActionObject, goFXCameraFlash, animatorCameraFlash, theCollider)

void TPoseFor::Start() {
    UNBUILT;
}
void TPoseFor::Update() {
    UNBUILT;
}
void TPoseFor::ClickedObject(platform::vec3) {
    UNBUILT;
}
void TPoseFor::OnActionClicked(int) {
    UNBUILT;
}
void TPoseFor::TriggerSecurityStop() {
    UNBUILT;
}
void TPoseFor::TriggerSecurityPass() {
    UNBUILT;
}
void TPoseFor::MakeSecurityTellWait() {
    UNBUILT;
}
