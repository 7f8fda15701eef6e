#include "ui/collections/UICollectionSongInfo.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UICollectionSongInfo)

void UICollectionSongInfo::Init(UISongsCollection& parent, DAO::Music_song& song,
                                const DAO::Company_data* discografica) {
    UNBUILT;
}
void UICollectionSongInfo::initialize() {
    UNBUILT;
}
void UICollectionSongInfo::InitializePhoto() {
    UNBUILT;
}
void UICollectionSongInfo::OnOK() {
    UNBUILT;
}
void UICollectionSongInfo::CloseScreen() {
    UNBUILT;
}
void UICollectionSongInfo::OpenSellMenu() {
    UNBUILT;
}
void UICollectionSongInfo::prepareUISong() {
    UNBUILT;
}
void UICollectionSongInfo::RefreshLicenceView() {
    UNBUILT;
}
void UICollectionSongInfo::onClickOpenLicence() {
    UNBUILT;
}
void UICollectionSongInfo::onClickRenoveLicence() {
    UNBUILT;
}
void UICollectionSongInfo::onClickCloseLicence() {
    UNBUILT;
}
void UICollectionSongInfo::OnSongLicenseChange(const EventSongLicenceRenew& licenceEvent) {
    UNBUILT;
}
