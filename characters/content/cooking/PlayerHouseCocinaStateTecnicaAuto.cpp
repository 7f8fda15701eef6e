#include "characters/content/cooking/PlayerHouseCocinaStateTecnicaAuto.h"

#include "platform/core/Unbuilt.h"

void PlayerHouseCocinaStateTecnicaAuto::OnUpdate() {
    UNBUILT;
}
void PlayerHouseCocinaStateTecnicaAuto::OnEnterState() {
    UNBUILT;
}
void PlayerHouseCocinaStateTecnicaAuto::OnExitState() {
    UNBUILT;
}
void PlayerHouseCocinaStateTecnicaAuto::StartTalkAnimation() {
    UNBUILT;
}
