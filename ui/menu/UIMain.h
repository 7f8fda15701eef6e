// The menu's start page.
#pragma once
#include "ui/menu/UIMainScreen.h"

namespace platform {
class Button;
}  // namespace platform
class UIPopupAlert;

class UIMain : public UIMainScreen {
public:
    static bool Test_CameThroughMainMenu;  // false: a scene was opened directly, with the newest save
    platform::Ref<platform::Button> buttonContinue, buttonNew, buttonLoad;
    platform::Ref<UIPopupAlert> popup;
    bool isLoadingSomething = false;  // nothing else can be started meanwhile
    void Init() override;
    void LoadLastGame();
    void OnButtonContinueClicked();
    void OnButtonNewClicked();
    void OnButtonLoadClicked();
    void OnButtonOptionsClicked();
    void OnButtonQuitClicked();
    void OnButtonFacebook();
    void OnButtonTwitter();
    void OnButtonInstagram();
    void OnButtonYoutube();
};
