// The workshop desk and what stands on it.
#pragma once
#include "ui/framework/UIWindowScreen.h"

class UIModaWorkShopSlots;

class UIModaWorkshop : public UIWindowScreen {
public:
    void In(delegate_InFinished callback) override;
    void Out(delegate_OutFinished callback) override;
    void FillData() override;
    void RefillData();
    void ResetSlots();
    void SetAvailableSlotsToBuy();
    UIModaWorkShopSlots* GetFirstAvailableSlot();
    void OnButtonClose() override;
    void OnClickImproveOrBuy();
    void OnclickSell();
};
