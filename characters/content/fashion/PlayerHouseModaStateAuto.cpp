#include "characters/content/fashion/PlayerHouseModaStateAuto.h"

#include "platform/core/Unbuilt.h"

void PlayerHouseModaStateAuto::OnUpdate() {
    UNBUILT;
}
void PlayerHouseModaStateAuto::OnEnterState() {
    UNBUILT;
}
void PlayerHouseModaStateAuto::OnExitState() {
    UNBUILT;
}
void PlayerHouseModaStateAuto::StartAnimation() {
    UNBUILT;
}
void PlayerHouseModaStateAuto::StopAnimation() {
    UNBUILT;
}
void PlayerHouseModaStateAuto::ShowWorkshopProps() {
    UNBUILT;
}
void PlayerHouseModaStateAuto::HideWorkshopProps() {
    UNBUILT;
}
platform::Routine PlayerHouseModaStateAuto::ShowWorkshopProp(platform::Ref<PlayerHouseModaStateAuto>) {
    return UNBUILT;
}
