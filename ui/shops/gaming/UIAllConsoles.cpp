#include "ui/shops/gaming/UIAllConsoles.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(UIAllConsoles, UIGenericShop)

void UIAllConsoles::FillShop() {
    UNBUILT;
}
void UIAllConsoles::FillConsoles() {
    UNBUILT;
}
void UIAllConsoles::OnConsoleFilter() {
    UNBUILT;
}
void UIAllConsoles::OnPortableFilter() {
    UNBUILT;
}
void UIAllConsoles::ConsoleItemSelected(const DAO::Gaming_platform& platform) {
    UNBUILT;
}
UIGenericShopItemBox* UIAllConsoles::GetConsoleItemBox() {
    return UNBUILT;
}
void UIAllConsoles::OnConsolesPurchaseClicked() {
    UNBUILT;
}
