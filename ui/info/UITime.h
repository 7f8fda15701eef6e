// A clock that runs fast: time passes.
#pragma once
#include "ui/framework/UIGenericScreen.h"

class UITime : public UIGenericScreen {
public:
    void In(delegate_InFinished callback) override;
    void Out(delegate_OutFinished callback) override;
};
