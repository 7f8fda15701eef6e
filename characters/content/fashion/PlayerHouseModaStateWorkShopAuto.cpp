#include "characters/content/fashion/PlayerHouseModaStateWorkShopAuto.h"

#include "platform/core/Unbuilt.h"

void PlayerHouseModaStateWorkShopAuto::OnUpdate() {
    UNBUILT;
}
void PlayerHouseModaStateWorkShopAuto::OnEnterState() {
    UNBUILT;
}
void PlayerHouseModaStateWorkShopAuto::OnExitState() {
    UNBUILT;
}
void PlayerHouseModaStateWorkShopAuto::StartAnimation() {
    UNBUILT;
}
void PlayerHouseModaStateWorkShopAuto::StopAnimation() {
    UNBUILT;
}
void PlayerHouseModaStateWorkShopAuto::ShowWorkshopProps() {
    UNBUILT;
}
void PlayerHouseModaStateWorkShopAuto::HideWorkshopProps() {
    UNBUILT;
}
platform::Routine PlayerHouseModaStateWorkShopAuto::ShowWorkshopProp(
    platform::Ref<PlayerHouseModaStateWorkShopAuto>) {
    return UNBUILT;
}
