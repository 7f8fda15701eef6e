#include "characters/content/fashion/PlayerHouseModaState.h"

#include "platform/core/Unbuilt.h"

void PlayerHouseModaState::OnUpdate() {
    UNBUILT;
}
void PlayerHouseModaState::OnEnterState() {
    UNBUILT;
}
void PlayerHouseModaState::OnExitState() {
    UNBUILT;
}
void PlayerHouseModaState::StartAnimation() {
    UNBUILT;
}
void PlayerHouseModaState::StopAnimation() {
    UNBUILT;
}
platform::Routine PlayerHouseModaState::cWaitAndStartCardsGame(platform::Ref<PlayerHouseModaState>) {
    return UNBUILT;
}
