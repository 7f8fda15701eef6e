#include "ui/collections/UICollectionGameInfo.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UICollectionGameInfo)

void UICollectionGameInfo::Init(UIGamesCollection& parent, DAO::Gaming_game& game) {
    UNBUILT;
}
void UICollectionGameInfo::InitializePhoto() {
    UNBUILT;
}
void UICollectionGameInfo::OnOK() {
    UNBUILT;
}
void UICollectionGameInfo::CloseScreen() {
    UNBUILT;
}
void UICollectionGameInfo::OpenSellMenu() {
    UNBUILT;
}
void UICollectionGameInfo::ButtonBuyConsole() {
    UNBUILT;
}
