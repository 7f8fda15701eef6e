// The pantry.
#pragma once
#include "ui/framework/UIWindowScreen.h"

namespace platform {
class SceneObject;
}  // namespace platform
class UIStoreOfFoodItem;

class UIDespensa : public UIWindowScreen {
public:
    static platform::Ref<platform::SceneObject> GOBeignDragged;
    static platform::Ref<UIStoreOfFoodItem> slotBeignDragged;
    void In(delegate_InFinished callback) override;
    void Out(delegate_OutFinished callback) override;
    void FillData() override;
    void InstantiateSlots();
    void FillIngredients();
    void deleteIngredientsFromSlot(UIStoreOfFoodItem& slot);
    void onClickClose();
    void OnButtonClose() override { onClickClose(); }
    void onClickGoToShop();
    void onclickdelete();
};
