#include "world/objects/computer/TCroma.h"

#include "platform/animation/Animator.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(TCroma, TComputerPart, animator)

void TCroma::StartAnimation() {
    if (animator) animator->SetTrigger("desplegar");
}
void TCroma::StopAnimation() {
    if (animator) animator->SetTrigger("plegar");
}
