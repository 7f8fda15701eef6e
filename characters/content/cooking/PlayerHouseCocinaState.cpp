#include "characters/content/cooking/PlayerHouseCocinaState.h"

#include "platform/core/Unbuilt.h"

void PlayerHouseCocinaState::OnUpdate() {
    UNBUILT;
}
void PlayerHouseCocinaState::OnEnterState() {
    UNBUILT;
}
void PlayerHouseCocinaState::OnExitState() {
    UNBUILT;
}
void PlayerHouseCocinaState::StartShowAnimation() {
    UNBUILT;
}
void PlayerHouseCocinaState::EndShowAnimation() {
    UNBUILT;
}
void PlayerHouseCocinaState::StartPreparationAnimation() {
    UNBUILT;
}
void PlayerHouseCocinaState::EndPreparationAnimation() {
    UNBUILT;
}
void PlayerHouseCocinaState::StartCookingAnimation() {
    UNBUILT;
}
void PlayerHouseCocinaState::StartTalkAnimation() {
    UNBUILT;
}
void PlayerHouseCocinaState::EndTalkAnimation() {
    UNBUILT;
}
void PlayerHouseCocinaState::InitCookingUtil() {
    UNBUILT;
}
void PlayerHouseCocinaState::ReleaseCookingUtil() {
    UNBUILT;
}
void PlayerHouseCocinaState::StopAnimation() {
    UNBUILT;
}
void PlayerHouseCocinaState::ChangeCocinaState(CocinaState) {
    UNBUILT;
}
