#include "characters/content/fashion/PlayerHouseModaStateDuo.h"

#include "platform/core/Unbuilt.h"

void PlayerHouseModaStateDuo::OnUpdate() {
    UNBUILT;
}
void PlayerHouseModaStateDuo::OnEnterState() {
    UNBUILT;
}
void PlayerHouseModaStateDuo::OnExitState() {
    UNBUILT;
}
void PlayerHouseModaStateDuo::DoItWithMe() {
    UNBUILT;
}
void PlayerHouseModaStateDuo::StartAnimation() {
    UNBUILT;
}
void PlayerHouseModaStateDuo::StopAnimation() {
    UNBUILT;
}
platform::Routine PlayerHouseModaStateDuo::cWaitAndStartCardsGame(platform::Ref<PlayerHouseModaStateDuo>) {
    return UNBUILT;
}
