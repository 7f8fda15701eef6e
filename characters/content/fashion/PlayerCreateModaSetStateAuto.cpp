#include "characters/content/fashion/PlayerCreateModaSetStateAuto.h"

#include "platform/core/Unbuilt.h"

void PlayerCreateModaSetStateAuto::OnUpdate() {
    UNBUILT;
}
void PlayerCreateModaSetStateAuto::OnEnterState() {
    UNBUILT;
}
void PlayerCreateModaSetStateAuto::OnExitState() {
    UNBUILT;
}
