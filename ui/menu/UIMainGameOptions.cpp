#include "ui/menu/UIMainGameOptions.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Slider.h"
#include "services/saving/GameSaver.h"
#include "services/settings/GameSettings.h"
#include "services/startup/Loader.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/Game.h"
#include "ui/framework/UIController.h"
#include "ui/framework/UILoading.h"
#include "ui/framework/UIOptionsScreen.h"
#include "ui/input/GamepadGUIController.h"
#include "ui/menu/UIMainController.h"
#include "ui/menu/UIMainOptionsPanel_General.h"
#include "ui/menu/UIMainOptionsPanel_PC.h"

using namespace platform;

COMPONENT(UIMainGameOptions, buttonBack)

void UIMainGameOptions::Init() {
    init_process = true;
    generalOptions = GetObject().FindComponent<UIMainOptionsPanel_General>();
    pcOptions = GetObject().FindComponent<UIMainOptionsPanel_PC>();
    if (generalOptions) generalOptions->Init(*this);
    if (pcOptions) pcOptions->Init(*this);
    init_process = false;
}

void UIMainGameOptions::In(DelegateOnFinish callback) {
    UIMainScreen::In(std::move(callback));
    if (GamepadGUIController::instance && generalOptions)
        GamepadGUIController::instance->SetFirstItem(generalOptions->sliderGeneral.Get());
}

void UIMainGameOptions::OnCancel() {
    if (UIMainController* const menu = UIMainController::GetInstance())
        menu->ChangeScreen(UIMainController::MAIN_SCREEN::MAIN);
}

// Opens the splash screen again. A running game is saved first, so that "Continue" in the
// menu leads back to it.
void UIMainGameOptions::cReloadGame(const ReloadGameCallback& callback) {
    if (init_process) return;
    const auto beginAnew = [self = Ref(this), callback](bool isSafe) {
        if (!self) return;
        if (!isSafe) {
            self->Init();  // show the settings that are still valid
            return UIController::instance->ShowDiskFullAdvise();
        }
        self->GetObject().SetActive(false);
        if (callback) callback();
        UILoading::instance().ShowLoading();
        Loader::LoadScene("splashscreen");
    };
    const auto reload = [beginAnew] {
        Game::instance&& Engine::Get() ? GameSaver::SaveGame(beginAnew) : beginAnew(true);
    };
    const auto pause = GetObject().FindComponentAbove<UIOptionsScreen>();
    pause ? pause->AskBeforeReload(reload) : reload();
}

void UIMainGameOptions::OnEnable() {
    if (buttonBack) ListenWhileEnabled(buttonBack->NeedComponent<Control>().clicked, [this] { OnCancel(); });
}
void UIMainGameOptions::OnDisable() {
    GameSettings::SavePlayerPrefsPendingChanges();
}
