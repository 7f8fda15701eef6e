#include "world/effects/EmoticonInOut.h"

#include "platform/animation/Animator.h"
#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(EmoticonInOut, animator)

void EmoticonInOut::emoticonIn() {
    UNBUILT;
}
void EmoticonInOut::emoticonOut() {
    UNBUILT;
}
void EmoticonInOut::emoticonDisabled() {
    UNBUILT;
}
void EmoticonInOut::OnCompleteIn() {
    UNBUILT;
}
void EmoticonInOut::OnCompleteHide() {
    UNBUILT;
}
