#include "characters/content/cooking/PlayerHouseCocinaStateTecnica.h"

#include "platform/core/Unbuilt.h"

void PlayerHouseCocinaStateTecnica::OnUpdate() {
    UNBUILT;
}
void PlayerHouseCocinaStateTecnica::OnEnterState() {
    UNBUILT;
}
void PlayerHouseCocinaStateTecnica::OnExitState() {
    UNBUILT;
}
void PlayerHouseCocinaStateTecnica::StartTalkAnimation() {
    UNBUILT;
}
