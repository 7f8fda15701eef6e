#include "characters/content/gaming/PlayerPlayPcDuo.h"

#include "platform/core/Unbuilt.h"

void PlayerPlayPcDuo::OnUpdate() {
    UNBUILT;
}
void PlayerPlayPcDuo::OnEnterState() {
    UNBUILT;
}
void PlayerPlayPcDuo::OnExitState() {
    UNBUILT;
}
void PlayerPlayPcDuo::DoItWithMe() {
    UNBUILT;
}
bool PlayerPlayPcDuo::CheckTechHealth() {
    return UNBUILT;
}
