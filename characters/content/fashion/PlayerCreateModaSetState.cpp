#include "characters/content/fashion/PlayerCreateModaSetState.h"

#include "platform/core/Unbuilt.h"

void PlayerCreateModaSetState::OnUpdate() {
    UNBUILT;
}
void PlayerCreateModaSetState::OnEnterState() {
    UNBUILT;
}
void PlayerCreateModaSetState::OnExitState() {
    UNBUILT;
}
void PlayerCreateModaSetState::OnGoToThink(const EventCreateModaSet_Think&) {
    UNBUILT;
}
void PlayerCreateModaSetState::OnGoToThinkDirect(const EventCreateModaSet_ThinkDirect&) {
    UNBUILT;
}
platform::Routine PlayerCreateModaSetState::reposicionar(platform::Ref<PlayerCreateModaSetState>) {
    return UNBUILT;
}
