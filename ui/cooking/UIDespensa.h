// The pantry: what is there, the way to the market, and a bin.
#pragma once
#include "ui/framework/UIWindowScreen.h"

namespace platform {
class DropArea;
}  // namespace platform
class UIPantryShelves;
class UIStoreOfFoodItem;

class UIDespensa : public UIWindowScreen {
public:
    void Awake() override;
    void FillData() override;
    void OnButtonClose() override;
    void Update() override;

    // ---- Set by its template.
    platform::Ref<UIPantryShelves> ingredientSetParent;
    platform::Ref<platform::DropArea> bin;
    platform::Ref<platform::Button> shopButton;

private:
    void FillIngredients();
    void DeleteSlotFromUIDespensa(const UIStoreOfFoodItem& shelf);  // asks first
    void onclickdelete();                                           // the shelf that keys or gamepad are on
    void onClickGoToShop();
};
