#include "ui/video/cards/UINewCard.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "ui/video/cards/UICardBox.h"

COMPONENT_FROM(UINewCard, UIGenericScreen, cardBoxes)

void UINewCard::OnButtonOk() {
    UNBUILT;
}
void UINewCard::OnButtonCancel() {
    UNBUILT;
}
void UINewCard::OnHUDOption(HUDOptions option) {
    UNBUILT;
}
void UINewCard::In(delegate_InFinished callback) {
    UNBUILT;
}
void UINewCard::Out(delegate_OutFinished callback) {
    UNBUILT;
}
void UINewCard::FillData() {
    UNBUILT;
}
void UINewCard::OnDisable() {
    UNBUILT;
}
