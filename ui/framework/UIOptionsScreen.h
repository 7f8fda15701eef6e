// The pause screen: go on, settings, controls, save, leave.
#pragma once
#include <functional>
#include <string_view>

#include "platform/core/Ref.h"
#include "ui/framework/UIGenericScreen.h"

namespace platform {
class Button;
class Label;
class SceneObject;
}  // namespace platform
class UIMainGameOptions;
class UIOptionsScreen_PanelControls;

class UIOptionsScreen : public UIGenericScreen {
public:
    platform::Ref<platform::SceneObject> mainPanel, exitConfirmPanel;
    platform::Ref<UIMainGameOptions> gameOptions;
    platform::Ref<UIOptionsScreen_PanelControls> gameControls;
    platform::Ref<platform::Label> exitConfirmText;
    platform::Ref<platform::Button> exitConfirmAcceptText, exitConfirmCancelText;

    void OnButtonContinue();
    void OnButtonBack();
    void OnButtonOptions();
    void OnButtonControls();
    void OnButtonSave();
    void OnButtonSaveExit();
    void OnButtonExit();
    void OnAcceptExitButton();
    void OnCancelExitButton();
    void ShowConfirmPopup(std::string_view textLiteral, std::string_view textAccept,
                          std::string_view textCancel);
    // Some options begin the game anew. If an evening on stage would be lost by that, asks the player first.
    void AskBeforeReload(std::function<void()> reload);

    void In(delegate_InFinished callback) override;
    void Out(delegate_OutFinished callback) override;
    void FillData() override;
    void Awake() override;
    void OnCancel() override { OnButtonContinue(); }

private:
    void ShowPanel(const platform::Ref<platform::SceneObject>& shown);
    std::function<void()> reload_;  // waits for the player's answer; none if the question is about leaving
    float startingtimeScale = 1;
    bool couldCameraMove_ = true;  // before the screen opened; an arcade game or a lesson may hold the camera
};
