// The options, in the menu and in the pause: New_GUI/Menu/Options.xml.
#pragma once
#include "ui/menu/UIMainScreen.h"

namespace platform {
class SceneObject;
}  // namespace platform
class UIMainOptionsPanel_General;
class UIMainOptionsPanel_PC;

class UIMainGameOptions : public UIMainScreen {
public:
    using ReloadGameCallback = std::function<void()>;
    platform::Ref<platform::SceneObject> buttonBack;  // none in the pause, which has its own
    platform::Ref<UIMainOptionsPanel_General> generalOptions;
    platform::Ref<UIMainOptionsPanel_PC> pcOptions;
    bool init_process = true;  // changes come from Init() now, not from the player

    void Init() override;
    void In(DelegateOnFinish callback) override;
    void OnCancel() override;
    void cReloadGame(const ReloadGameCallback& callback);  // begins anew at the splash

    void OnEnable() override;
    void OnDisable() override;
};
