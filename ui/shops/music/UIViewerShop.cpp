#include "ui/shops/music/UIViewerShop.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIViewerShop)

void UIViewerShop::initializeEmpty(UIRadiofyShop& radiofy) {
    UNBUILT;
}
void UIViewerShop::initialize(UIRadiofyShop& radiofy, DAO::Radio_station_data& radio) {
    UNBUILT;
}
void UIViewerShop::prepareSongUI() {
    UNBUILT;
}
void UIViewerShop::PlaySong(DAO::Music_song& song) {
    UNBUILT;
}
void UIViewerShop::UpdateText(DAO::Music_song& song) {
    UNBUILT;
}
void UIViewerShop::ClearViewer() {
    UNBUILT;
}
void UIViewerShop::refreshSongState() {
    UNBUILT;
}
void UIViewerShop::refreshSongsBought() {
    UNBUILT;
}
void UIViewerShop::refreshSongPrices() {
    UNBUILT;
}
void UIViewerShop::onClickPlayPause() {
    UNBUILT;
}
void UIViewerShop::onClickNextSong() {
    UNBUILT;
}
void UIViewerShop::onClickPreviousSong() {
    UNBUILT;
}
void UIViewerShop::onClickAddToCart() {
    UNBUILT;
}
