#include "world/objects/computer/TComputer_AlertSign.h"

#include "platform/animation/Animator.h"
#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(TComputer_AlertSign, animatorBroken, animatorRendering, animatorUploading)

void TComputer_AlertSign::Init(TComputer&) {
    UNBUILT;
}
void TComputer_AlertSign::OnEnable() {
    UNBUILT;
}
void TComputer_AlertSign::OnDisable() {
    UNBUILT;
}
void TComputer_AlertSign::UpdateSignVisibility() {
    UNBUILT;
}
