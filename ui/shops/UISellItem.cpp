#include "ui/shops/UISellItem.h"

#include "platform/core/Unbuilt.h"
#include "platform/render/Picture.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UISellItem)

UISellItem::SellType UISellItem::wantToSellType = SellType::None;
std::int64_t UISellItem::sellId = -1;
DAO::Gaming_game* UISellItem::game = nullptr;
std::shared_ptr<platform::Picture> UISellItem::gameImage;

void UISellItem::In(delegate_InFinished callback) {
    UNBUILT;
}
void UISellItem::Out(delegate_OutFinished callback) {
    UNBUILT;
}
void UISellItem::FillData() {
    UNBUILT;
}
void UISellItem::GetObjects() {
    UNBUILT;
}
void UISellItem::ButtonConfirmSell() {
    UNBUILT;
}
void UISellItem::ButtonCancel() {
    UNBUILT;
}
