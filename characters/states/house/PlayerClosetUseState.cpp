#include "characters/states/house/PlayerClosetUseState.h"

#include "platform/core/Unbuilt.h"

void PlayerClosetUseState::OnUpdate() {
    UNBUILT;
}
void PlayerClosetUseState::OnEnterState() {
    UNBUILT;
}
void PlayerClosetUseState::OnExitState() {
    UNBUILT;
}
platform::Routine PlayerClosetUseState::reposicionar(platform::Ref<PlayerClosetUseState>) {
    return UNBUILT;
}
