#include "ui/shops/music/UIRadiofyShop.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(UIRadiofyShop, UIGenericShop)

void UIRadiofyShop::InitShop(UIWebShopScreen& webShop) {
    UNBUILT;
}
void UIRadiofyShop::FillShop() {
    UNBUILT;
}
void UIRadiofyShop::backClicked() {
    UNBUILT;
}
void UIRadiofyShop::emptySlotClicked() {
    UNBUILT;
}
void UIRadiofyShop::subscribeToRadio(DAO::Radio_station_data& radio) {
    UNBUILT;
}
void UIRadiofyShop::unsubscribeRadioClicked(DAO::Radio_station_data& radio, int index) {
    UNBUILT;
}
void UIRadiofyShop::playRadioClicked(DAO::Radio_station_data& radio, int index) {
    UNBUILT;
}
void UIRadiofyShop::radioInfoClicked(DAO::Radio_station_data& radio, int index) {
    UNBUILT;
}
void UIRadiofyShop::lessDepth() {
    UNBUILT;
}
void UIRadiofyShop::initializePlayer() {
    UNBUILT;
}
void UIRadiofyShop::SongSelection(DAO::Music_song& song) {
    UNBUILT;
}
void UIRadiofyShop::SongItemSelected(DAO::Music_song& song, UISongListHolder* holder) {
    UNBUILT;
}
void UIRadiofyShop::currentlyPlayingSongSelected(DAO::Music_song& song) {
    UNBUILT;
}
void UIRadiofyShop::OnRadiofyPurchaseClicked() {
    UNBUILT;
}
void UIRadiofyShop::onClickShowUpgradeLicencePanel() {
    UNBUILT;
}
void UIRadiofyShop::onClickUpgradeLicense() {
    UNBUILT;
}
void UIRadiofyShop::onClickCloseLicensePanel() {
    UNBUILT;
}
