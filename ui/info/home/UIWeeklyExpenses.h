// Rent and salaries of the week.
#pragma once
#include "ui/framework/UIGenericScreen.h"

enum class HUDOptions : int;

class UIWeeklyExpenses : public UIGenericScreen {
public:
    void In(delegate_InFinished callback) override;
    void Out(delegate_OutFinished callback) override;
    void FillData() override;
    void OnHUDOption(HUDOptions op);
    void OnButtonClose();
};
