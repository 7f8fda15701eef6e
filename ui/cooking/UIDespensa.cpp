#include "ui/cooking/UIDespensa.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"

COMPONENT(UIDespensa)

platform::Ref<platform::SceneObject> UIDespensa::GOBeignDragged;
platform::Ref<UIStoreOfFoodItem> UIDespensa::slotBeignDragged;

void UIDespensa::In(delegate_InFinished callback) {
    UNBUILT;
}
void UIDespensa::Out(delegate_OutFinished callback) {
    UNBUILT;
}
void UIDespensa::FillData() {
    UNBUILT;
}
void UIDespensa::InstantiateSlots() {
    UNBUILT;
}
void UIDespensa::FillIngredients() {
    UNBUILT;
}
void UIDespensa::deleteIngredientsFromSlot(UIStoreOfFoodItem& slot) {
    UNBUILT;
}
void UIDespensa::onClickClose() {
    UNBUILT;
}
void UIDespensa::onClickGoToShop() {
    UNBUILT;
}
void UIDespensa::onclickdelete() {
    UNBUILT;
}
