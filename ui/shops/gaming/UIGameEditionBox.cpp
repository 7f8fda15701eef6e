/*
 * Makes `UIGameEditionBox` a component and holds the definitions of its methods.
 */
#include "ui/shops/gaming/UIGameEditionBox.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIGameEditionBox)

void UIGameEditionBox::FillEdition(DAO::Gaming_game& game, int isInCart, OnEditionSelected callback) {
    UNBUILT;
}
void UIGameEditionBox::SetPrice() {
    UNBUILT;
}
void UIGameEditionBox::ChangeState(itemState state) {
    UNBUILT;
}
void UIGameEditionBox::ActivateBox() {
    UNBUILT;
}
void UIGameEditionBox::DeactivateBox() {
    UNBUILT;
}
void UIGameEditionBox::OnButtonClicked() {
    UNBUILT;
}
void UIGameEditionBox::OnMoneyChange(const EventMoneyChange& event) {
    UNBUILT;
}
