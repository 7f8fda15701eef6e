// All make-ups, what they need and which styles they suit.
#pragma once
#include "ui/framework/UIWindowScreen.h"

class UIModaMakeupCollection : public UIWindowScreen {
public:
    void In(delegate_InFinished callback) override;
    void Out(delegate_OutFinished callback) override;
    void FillData() override;
    void CloseButton();
    void OnButtonClose() override { CloseButton(); }
};
