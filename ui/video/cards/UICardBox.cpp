#include "ui/video/cards/UICardBox.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UICardBox)

void UICardBox::Fill(const DAO::Action_card& card, Callback callback, bool isAlbum, bool isPopupNew,
                     int cardNum, Callback callbackEndClick, UIVideoCardsGame* cardsGame, UIAlbum* album) {
    UNBUILT;
}
void UICardBox::setSkillPoints() {
    UNBUILT;
}
void UICardBox::SetColorsActive() {
    UNBUILT;
}
void UICardBox::SetColorsInactive() {
    UNBUILT;
}
void UICardBox::ChangeColorsAlbum() {
    UNBUILT;
}
void UICardBox::OnBuyButton() {
    UNBUILT;
}
void UICardBox::DisableCard() {
    UNBUILT;
}
void UICardBox::EnableCard() {
    UNBUILT;
}
void UICardBox::RenoveCard() {
    UNBUILT;
}
void UICardBox::AnimAddCard() {
    UNBUILT;
}
void UICardBox::CardClicked() {
    UNBUILT;
}
void UICardBox::EndCardDestroy() {
    UNBUILT;
}
void UICardBox::OnPointerEnter(platform::PointerEvent& event) {
    UNBUILT;
}
void UICardBox::OnPointerExit(platform::PointerEvent& event) {
    UNBUILT;
}
