#include "characters/content/fashion/PlayerCreateModaSetCraftState.h"

#include "platform/core/Unbuilt.h"

void PlayerCreateModaSetCraftState::OnUpdate() {
    UNBUILT;
}
void PlayerCreateModaSetCraftState::OnEnterState() {
    UNBUILT;
}
void PlayerCreateModaSetCraftState::OnExitState() {
    UNBUILT;
}
void PlayerCreateModaSetCraftState::HideWorkshopProps() {
    UNBUILT;
}
platform::Routine PlayerCreateModaSetCraftState::Reposicionar(platform::Ref<PlayerCreateModaSetCraftState>) {
    return UNBUILT;
}
platform::Routine PlayerCreateModaSetCraftState::ShowWorkshopProp(
    platform::Ref<PlayerCreateModaSetCraftState>) {
    return UNBUILT;
}
