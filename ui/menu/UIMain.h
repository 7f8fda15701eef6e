// The menu's start page.
#pragma once
#include <string_view>

#include "ui/menu/UIMainScreen.h"

namespace platform {
class Button;
class Label;
class SceneObject;
}  // namespace platform
class UIPopupAlert;

class UIMain : public UIMainScreen {
public:
    platform::Ref<platform::Button> buttonContinue, buttonNew, buttonLoad;
    platform::Ref<platform::SceneObject> goesOn;  // shown if there is a game to go on with:
    platform::Ref<platform::Label> lastGame;      // whose it is
    platform::Ref<UIPopupAlert> popup;
    bool isLoadingSomething = false;  // nothing else can be started meanwhile

    void Init() override;
    void LoadLastGame();
    void OnButtonContinueClicked();
    void OnButtonNewClicked();
    void OnButtonLoadClicked();
    void OnButtonOptionsClicked();
    void OnButtonQuitClicked();
    void OnCancel() override { OnButtonQuitClicked(); }
    void OnButtonFacebook();
    void OnButtonTwitter();
    void OnButtonInstagram();
    void OnButtonYoutube();

    void Awake() override;

private:
    void OnClick(std::string_view button, void (UIMain::*action)());
    void TellThatItIsCorrupt(std::string_view reason);
    void TellProblems();  // the last game couldn't be played, or the next one can't be saved
};
