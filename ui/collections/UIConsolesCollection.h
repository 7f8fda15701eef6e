// How many consoles there is room for, and the way to their shop.
#pragma once
#include "ui/framework/UIGenericScreen.h"

class UIConsolesCollection : public UIGenericScreen {
public:
    void In(delegate_InFinished callback) override;
    void Out(delegate_OutFinished callback) override;
    void OnButtonShop();
    void OnButtonClose();
};
