#include "ui/shops/UISellItem.h"

#include "platform/core/Unbuilt.h"
#include "platform/render/Picture.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UISellItem)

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
