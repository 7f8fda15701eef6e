#include "characters/content/gaming/PlayerPlayPortableDuo.h"

#include "platform/core/Unbuilt.h"

void PlayerPlayPortableDuo::OnUpdate() {
    UNBUILT;
}
void PlayerPlayPortableDuo::OnEnterState() {
    UNBUILT;
}
void PlayerPlayPortableDuo::OnExitState() {
    UNBUILT;
}
void PlayerPlayPortableDuo::DoItWithMe() {
    UNBUILT;
}
