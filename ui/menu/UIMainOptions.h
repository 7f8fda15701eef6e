// A page that only leads to the options.
#pragma once
#include "platform/core/Event.h"
#include "ui/menu/UIMainScreen.h"

class UIMainOptions : public UIMainScreen {
public:
    void ButtonGame();
    void OnCancel();
    void OnEnable() override;
    void OnDisable() override;

private:
    platform::Subscription cancel_;
};
