#include "ui/shops/music/UIRadioPrefab.h"

#include "platform/core/Unbuilt.h"
#include "platform/render/Picture.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Button.h"

COMPONENT(UIRadioPrefab)

void UIRadioPrefab::initializeRadio(UIRadiofyShop& radiofy, DAO::Radio_station_data& radio, int radioIndex,
                                    std::shared_ptr<platform::Picture> radioImage) {
    UNBUILT;
}
void UIRadioPrefab::initializeEmpty(UIRadiofyShop& radiofy, bool enabled, int radioIndex) {
    UNBUILT;
}
void UIRadioPrefab::stopRadio() {
    UNBUILT;
}
void UIRadioPrefab::onClickPlay() {
    UNBUILT;
}
void UIRadioPrefab::onClickOpenRadio() {
    UNBUILT;
}
void UIRadioPrefab::onClickUnsubscribe() {
    UNBUILT;
}
void UIRadioPrefab::onClickEmptyRadio() {
    UNBUILT;
}
void UIRadioPrefab::onPointerEnter() {
    UNBUILT;
}
void UIRadioPrefab::onPointerExit() {
    UNBUILT;
}
