#include "ui/cooking/UIStoreOfFoodItem.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIStoreOfFoodItem)

void UIStoreOfFoodItem::Init(DAO::Cocina_ingrediente_owned& owned, int amountSlot) {
    UNBUILT;
}
void UIStoreOfFoodItem::InitEmpty() {
    UNBUILT;
}
void UIStoreOfFoodItem::DefaultUI() {
    UNBUILT;
}
void UIStoreOfFoodItem::FillData() {
    UNBUILT;
}
void UIStoreOfFoodItem::ShowWeight() {
    UNBUILT;
}
void UIStoreOfFoodItem::ShowTooWeight() {
    UNBUILT;
}
void UIStoreOfFoodItem::setActive(bool active) {
    UNBUILT;
}
bool UIStoreOfFoodItem::changeQuantity(int c) {
    return UNBUILT;
}
void UIStoreOfFoodItem::OnButtonClick() {
    UNBUILT;
}
void UIStoreOfFoodItem::OnEnter() {
    UNBUILT;
}
void UIStoreOfFoodItem::AddIngredientFromUICrearReceta() {
    UNBUILT;
}
void UIStoreOfFoodItem::DeleteSlotFromUIDespensa() {
    UNBUILT;
}
