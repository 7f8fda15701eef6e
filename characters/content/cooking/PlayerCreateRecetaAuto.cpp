#include "characters/content/cooking/PlayerCreateRecetaAuto.h"

#include "platform/core/Unbuilt.h"

void PlayerCreateRecetaAuto::OnUpdate() {
    UNBUILT;
}
void PlayerCreateRecetaAuto::OnEnterState() {
    UNBUILT;
}
void PlayerCreateRecetaAuto::OnExitState() {
    UNBUILT;
}
