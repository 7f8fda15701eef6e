// The main menu: switches between its start page, the saved games and the options.
#pragma once
#include <functional>
#include <string>
#include <string_view>

#include "platform/core/Enum.h"
#include "platform/scene/Component.h"

namespace platform {
class Label;
}  // namespace platform
class UIMainScreen;
class UIMenuConfirmation;

class UIMainController : public platform::Component {
public:
    ENUM_IN_CLASS(MAIN_SCREEN, int, NONE, MAIN, LOAD, OPTIONS_MAIN, OPTIONS_GAME)
    static UIMainController* GetInstance();  // none outside the menu
    platform::Ref<UIMainScreen> uiMain, uiLoad, uiOptionsGame;
    platform::Ref<UIMenuConfirmation> uiMenuConfirmation;
    platform::Ref<platform::Label> version_text;
    std::function<void(bool)> onOptionsShown;  // the options came or went

    void ChangeScreen(MAIN_SCREEN newScreen);
    bool IsInControl() const;  // no question or open list lies above it
    void showPopupConfirmation(std::string_view titleKey, std::string_view acceptKey,
                               std::string_view cancelKey, std::function<void(bool)> callback,
                               std::string whatIsLost = {});  // if something is, "yes" is red
    MAIN_SCREEN GetCurrentScreenEnum() const { return currentScreenEnum; }

    void Awake() override;
    void OnEnable() override;
    void Start() override;
    void OnDisable() override;

private:
    platform::Routine Load();
    static platform::Ref<UIMainController> _instance;
    MAIN_SCREEN currentScreenEnum = MAIN_SCREEN::NONE;
    platform::Ref<UIMainScreen> currentScreen, lastScreen;
    bool isChanging_ = false;  // one page is still leaving
};
