#include "ui/fashion/workshops/UIModaWorkshop.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIModaWorkshop)

void UIModaWorkshop::In(delegate_InFinished callback) {
    UNBUILT;
}
void UIModaWorkshop::Out(delegate_OutFinished callback) {
    UNBUILT;
}
void UIModaWorkshop::FillData() {
    UNBUILT;
}
void UIModaWorkshop::RefillData() {
    UNBUILT;
}
void UIModaWorkshop::ResetSlots() {
    UNBUILT;
}
void UIModaWorkshop::SetAvailableSlotsToBuy() {
    UNBUILT;
}
UIModaWorkShopSlots* UIModaWorkshop::GetFirstAvailableSlot() {
    return UNBUILT;
}
void UIModaWorkshop::OnButtonClose() {
    UNBUILT;
}
void UIModaWorkshop::OnClickImproveOrBuy() {
    UNBUILT;
}
void UIModaWorkshop::OnclickSell() {
    UNBUILT;
}
