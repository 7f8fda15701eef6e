#include "ui/shops/music/UIRadioSubscribeList.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIRadioSubscribeList)

void UIRadioSubscribeList::initialize(UIRadiofyShop& radiofy) {
    UNBUILT;
}
void UIRadioSubscribeList::back() {
    UNBUILT;
}
void UIRadioSubscribeList::onClickExit() {
    UNBUILT;
}
void UIRadioSubscribeList::onRadioSelected(DAO::Radio_station_data& radio) {
    UNBUILT;
}
