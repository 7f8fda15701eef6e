#include "characters/content/fashion/PlayerHouseModaStateWorkShop.h"

#include "platform/core/Unbuilt.h"

void PlayerHouseModaStateWorkShop::OnUpdate() {
    UNBUILT;
}
void PlayerHouseModaStateWorkShop::OnEnterState() {
    UNBUILT;
}
void PlayerHouseModaStateWorkShop::OnExitState() {
    UNBUILT;
}
void PlayerHouseModaStateWorkShop::StartAnimation() {
    UNBUILT;
}
void PlayerHouseModaStateWorkShop::StopAnimation() {
    UNBUILT;
}
void PlayerHouseModaStateWorkShop::ShowWorkshopProps() {
    UNBUILT;
}
void PlayerHouseModaStateWorkShop::HideWorkshopProps() {
    UNBUILT;
}
platform::Routine PlayerHouseModaStateWorkShop::ShowWorkshopProp(
    platform::Ref<PlayerHouseModaStateWorkShop>) {
    return UNBUILT;
}
