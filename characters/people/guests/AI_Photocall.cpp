#include "characters/people/guests/AI_Photocall.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(AI_Photocall, AI_Base)

void AI_Photocall::Init() {
    UNBUILT;
}
void AI_Photocall::Update() {
    UNBUILT;
}
void AI_Photocall::GoPhoto() {
    UNBUILT;
}
void AI_Photocall::GoWalk() {
    UNBUILT;
}
void AI_Photocall::GoTalkToSomeone() {
    UNBUILT;
}
void AI_Photocall::EasterEggsuperKiss() {
    UNBUILT;
}
PlayerStateManager* AI_Photocall::GetBuddyDoingNothing() const {
    return UNBUILT;
}
