// The day's jobs outside the house.
#pragma once
#include "ui/framework/UIGenericScreen.h"

class TObject;

class UIWork : public UIGenericScreen {
public:
    static platform::Ref<TObject> lastSelectedDoor;  // one goes to work through it
    void In(delegate_InFinished callback) override;
    void Out(delegate_OutFinished callback) override;
    void FillData() override;
    void ButtonClose();
};
