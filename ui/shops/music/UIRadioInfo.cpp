#include "ui/shops/music/UIRadioInfo.h"

#include "platform/core/Unbuilt.h"
#include "platform/render/Picture.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"

COMPONENT(UIRadioInfo)

void UIRadioInfo::initialize(DAO::Radio_station_data& radio, int index, UIRadiofyShop& radiofy,
                             std::shared_ptr<platform::Picture> radioImage) {
    UNBUILT;
}
void UIRadioInfo::back() {
    UNBUILT;
}
void UIRadioInfo::refreshAllSongs() {
    UNBUILT;
}
void UIRadioInfo::recalculateSongPrices() {
    UNBUILT;
}
void UIRadioInfo::showPlayingSong(const DAO::Music_song& song) {
    UNBUILT;
}
void UIRadioInfo::destroyChildren(platform::Ref<platform::SceneObject> parent) {
    UNBUILT;
}
void UIRadioInfo::onClickUnfollow() {
    UNBUILT;
}
void UIRadioInfo::onClickExit() {
    UNBUILT;
}
