#include "characters/content/gaming/PlayerPlayTabletDuo.h"

#include "platform/core/Unbuilt.h"

void PlayerPlayTabletDuo::OnUpdate() {
    UNBUILT;
}
void PlayerPlayTabletDuo::OnEnterState() {
    UNBUILT;
}
void PlayerPlayTabletDuo::OnExitState() {
    UNBUILT;
}
void PlayerPlayTabletDuo::DoItWithMe() {
    UNBUILT;
}
