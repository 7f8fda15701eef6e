// All houses, what each offers, and moving to the next one.
#pragma once
#include "ui/framework/UIGenericScreen.h"

class UIInfoHouse : public UIGenericScreen {
public:
    void In(delegate_InFinished callback) override;
    void Out(delegate_OutFinished callback) override;
    void FillData() override;
    void LeftButton();
    void RightButton();
    void SetHomePageToYourActualhome();
    void OnMoveButton();
    void OnButtonClose();
};
