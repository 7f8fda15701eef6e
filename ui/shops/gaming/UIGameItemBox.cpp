#include "ui/shops/gaming/UIGameItemBox.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIGameItemBox)

void UIGameItemBox::Fill(DAO::Gaming_game& game, UIGameEditionBox::OnEditionSelected callback) {
    UNBUILT;
}
void UIGameItemBox::SetStateForEdition(UIGameEditionBox::itemState state, int edition) {
    UNBUILT;
}
