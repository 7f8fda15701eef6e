// A page that only leads to the options.
#pragma once
#include "ui/menu/UIMainScreen.h"

class UIMainOptions : public UIMainScreen {
public:
    void ButtonGame();
    void OnCancel() override;
};
