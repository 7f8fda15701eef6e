// The options, in the menu and in the pause.
#pragma once
#include <functional>

#include "ui/menu/UIMainScreen.h"

class UIMainOptionsPanel_General;
class UIMainOptionsPanel_PC;

class UIMainGameOptions : public UIMainScreen {
public:
    using ReloadGameCallback = std::function<void()>;
    platform::Ref<UIMainOptionsPanel_General> generalOptions;
    platform::Ref<UIMainOptionsPanel_PC> pcOptions;
    bool init_process = true;  // what changes now isn't the player's doing
    void Init() override;
    void In(DelegateOnFinish callback) override;
    void OnCancel();
    platform::Routine cReloadGame(ReloadGameCallback callback);
};
