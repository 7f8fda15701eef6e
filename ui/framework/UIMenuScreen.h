// A screen that fills the window, as those of the HUD's menu do. News waits meanwhile. Closing it leads back
// to where one came from: the screen before, or the menu.
#pragma once
#include <optional>

#include "ui/framework/UIWindowScreen.h"
#include "ui/hud/HUDOptions.h"

class UIMenuScreen : public UIWindowScreen {
public:
    void In(delegate_InFinished callback) override;
    void Out(delegate_OutFinished callback) override;
    void OnButtonClose() override;

    bool openFromBoxMenu = true;

protected:
    void CloseOnKeyOf(HUDOptions option);                // in In: the key that opens it closes it, too
    void GoBack();                                       // even while a tutorial runs
    void AfterTabMoved(std::function<void()> showPage);  // of quick steps, only the last page is filled
};
