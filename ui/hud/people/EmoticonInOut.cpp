#include "ui/hud/people/EmoticonInOut.h"

#include "platform/animation/Animator.h"
#include "platform/scene/ComponentType.h"
#include "services/interface/Bubble.h"

COMPONENT(EmoticonInOut, animator)

void EmoticonInOut::emoticonIn() {
    // Restart the animation, because a bubble that was hidden by `CompleteHide` alone has never played "out".
    animator->Restart();
    animator->SetTrigger("in");
}
void EmoticonInOut::emoticonOut() {
    animator->SetTrigger("out");
}

void EmoticonInOut::OnAnimationEvent(std::string_view name, std::string_view) {
    if (uibubble && name == "OnCompleteIn") uibubble->CompleteIn();
    if (uibubble && name == "OnCompleteHide") uibubble->CompleteHide();
}
