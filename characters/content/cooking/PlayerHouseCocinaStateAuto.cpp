#include "characters/content/cooking/PlayerHouseCocinaStateAuto.h"

#include "platform/core/Unbuilt.h"

void PlayerHouseCocinaStateAuto::OnUpdate() {
    UNBUILT;
}
void PlayerHouseCocinaStateAuto::OnEnterState() {
    UNBUILT;
}
void PlayerHouseCocinaStateAuto::OnExitState() {
    UNBUILT;
}
void PlayerHouseCocinaStateAuto::StartPreparationAnimation() {
    UNBUILT;
}
void PlayerHouseCocinaStateAuto::StopAnimation() {
    UNBUILT;
}
