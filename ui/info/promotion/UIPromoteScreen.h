// The list of things to promote.
#pragma once
#include "ui/framework/UIGenericScreen.h"

class UIGenericItemBox;

class UIPromoteScreen : public UIGenericScreen {
public:
    void In(delegate_InFinished callback) override;
    void Out(delegate_OutFinished callback) override;
    void FillData() override;
    UIGenericItemBox* GetBoxItem();
    void OnButtonClose();
};
