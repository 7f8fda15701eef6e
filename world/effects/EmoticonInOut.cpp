#include "world/effects/EmoticonInOut.h"

#include "platform/animation/Animator.h"
#include "platform/scene/ComponentType.h"
#include "services/interface/Bubble.h"

using namespace platform;

COMPONENT(EmoticonInOut, animator, uibubble)

void EmoticonInOut::emoticonIn() {
    animator->SetTrigger("in");
}
void EmoticonInOut::emoticonOut() {
    animator->SetTrigger("out");
}
void EmoticonInOut::emoticonDisabled() {
    animator->SetTrigger("disabled");
}
void EmoticonInOut::OnCompleteIn() {
    if (uibubble) uibubble->CompleteIn();
}
void EmoticonInOut::OnCompleteHide() {
    if (uibubble) uibubble->CompleteHide();
}
void EmoticonInOut::OnAnimationEvent(std::string_view name, std::string_view) {
    if (name == "OnCompleteIn") OnCompleteIn();
    if (name == "OnCompleteHide") OnCompleteHide();
}
