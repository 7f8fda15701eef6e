// The list of guests for a party.
#pragma once
#include "ui/framework/UIGenericScreen.h"

class UIGenericItemBox;

class UIPartyScreen : public UIGenericScreen {
public:
    void In(delegate_InFinished callback) override;
    void Out(delegate_OutFinished callback) override;
    void FillData() override;
    UIGenericItemBox* GetBoxItem();
    void NextState();
    void OnButtonGoClicked();
    void OnButtonClose();
};
