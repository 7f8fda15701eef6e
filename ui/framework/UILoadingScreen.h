// A screen that only says that something is on its way.
#pragma once

#include "ui/framework/UIGenericScreen.h"

class UILoadingScreen : public UIGenericScreen {
public:
    void In(delegate_InFinished callback) override;
    void Out(delegate_OutFinished callback) override;
};
