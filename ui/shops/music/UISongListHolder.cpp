#include "ui/shops/music/UISongListHolder.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UISongListHolder)

void UISongListHolder::initialize(DAO::Music_song& song, std::string recordName, UIRadiofyShop& radiofy,
                                  int index, bool owned) {
    UNBUILT;
}
void UISongListHolder::ChangeState(UIGenericShopItemBox::itemState newState) {
    UNBUILT;
}
void UISongListHolder::refreshState() {
    UNBUILT;
}
void UISongListHolder::setPlaying(bool playing) {
    UNBUILT;
}
void UISongListHolder::setPrice(float price) {
    UNBUILT;
}
void UISongListHolder::UpdatePrice() {
    UNBUILT;
}
void UISongListHolder::OnSelectItem() {
    UNBUILT;
}
void UISongListHolder::onClickAddButton() {
    UNBUILT;
}
void UISongListHolder::updateTextLegend() {
    UNBUILT;
}
