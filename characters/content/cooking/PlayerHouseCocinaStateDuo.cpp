#include "characters/content/cooking/PlayerHouseCocinaStateDuo.h"

#include "platform/core/Unbuilt.h"

void PlayerHouseCocinaStateDuo::OnUpdate() {
    UNBUILT;
}
void PlayerHouseCocinaStateDuo::OnEnterState() {
    UNBUILT;
}
void PlayerHouseCocinaStateDuo::OnExitState() {
    UNBUILT;
}
void PlayerHouseCocinaStateDuo::DoItWithMe() {
    UNBUILT;
}
void PlayerHouseCocinaStateDuo::StartShowAnimation() {
    UNBUILT;
}
void PlayerHouseCocinaStateDuo::EndShowAnimation() {
    UNBUILT;
}
void PlayerHouseCocinaStateDuo::StartPreparationAnimation() {
    UNBUILT;
}
void PlayerHouseCocinaStateDuo::EndPreparationAnimation() {
    UNBUILT;
}
void PlayerHouseCocinaStateDuo::StartCookingAnimation() {
    UNBUILT;
}
void PlayerHouseCocinaStateDuo::StartTalkAnimation() {
    UNBUILT;
}
void PlayerHouseCocinaStateDuo::EndTalkAnimation() {
    UNBUILT;
}
void PlayerHouseCocinaStateDuo::InitCookingUtil() {
    UNBUILT;
}
void PlayerHouseCocinaStateDuo::ReleaseCookingUtil() {
    UNBUILT;
}
void PlayerHouseCocinaStateDuo::StopAnimation() {
    UNBUILT;
}
void PlayerHouseCocinaStateDuo::ChangeCocinaState(CocinaState) {
    UNBUILT;
}
