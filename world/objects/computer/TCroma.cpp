#include "world/objects/computer/TCroma.h"

#include "platform/animation/Animator.h"
#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(TCroma, TComputerPart, animator)

void TCroma::StartAnimation() {
    UNBUILT;
}
void TCroma::StopAnimation() {
    UNBUILT;
}
