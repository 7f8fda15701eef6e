#include "minigames/restaurant/RivalAI.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(RivalAI)

void RivalAI::Update() {
    UNBUILT;
}
void RivalAI::AddPath(Path) {
    UNBUILT;
}
void RivalAI::Init() {
    UNBUILT;
}
void RivalAI::ActiveAgent(bool, float) {
    UNBUILT;
}
void RivalAI::SetDestination(Node) {
    UNBUILT;
}
