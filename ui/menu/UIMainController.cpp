#include "ui/menu/UIMainController.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/scene/World.h"
#include "platform/system/System.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Popup.h"
#include "services/settings/GameSettings.h"
#include "services/settings/PlayerPrefsCustom.h"
#include "services/texts/LocaleManager.h"
#include "ui/framework/UILoading.h"
#include "ui/input/GamepadGUIController.h"
#include "ui/input/InputEventManager.h"
#include "ui/menu/UIMainGameOptions.h"
#include "ui/menu/UIMainLoad.h"
#include "ui/popups/UIMenuConfirmation.h"

using namespace platform;

COMPONENT(UIMainController, uiMain, uiLoad, uiOptionsGame, uiMenuConfirmation, version_text)

Ref<UIMainController> UIMainController::_instance;

UIMainController* UIMainController::GetInstance() {
    if (!_instance) _instance = World::Get().FindComponent<UIMainController>();
    return _instance.Get();
}

void UIMainController::Awake() {
    version_text->text = Join("v", System::Version());
}
void UIMainController::OnEnable() {
    GamepadGUIController::Open(*this, [this] {
        if (currentScreen) currentScreen->OnCancel();
    });
}
void UIMainController::OnDisable() {
    GamepadGUIController::Close(*this);
}

void UIMainController::Start() {
    PlayerPrefsCustom::Initialize([] { InputEventManager::ConfigureInputFirstExecution(); });
    StartRoutine(Load());
}

Routine UIMainController::Load() {
    GameSettings::LoadSavedSettings();
    StartRoutine(GameSettings::ApplyGraphicsSettings());
    co_await NextFrame();
    uiLoad->PreInit();
    uiMain->PreInit();
    co_await NextFrame();
    UILoading::instance().SetPercent(1);
    lastScreen = nullptr;
    ChangeScreen(MAIN_SCREEN::MAIN);
    if (UILoading::instance().IsShowing()) UILoading::instance().HideLoading();
    InputEventManager::blockInput = false;
}

// ---- Pages

bool UIMainController::IsInControl() const {
    return GamepadGUIController::HasTheSay(GetObject());
}

void UIMainController::ChangeScreen(MAIN_SCREEN newScreen) {
    // Ignore the change while another one goes on, or while a popup covers the open page.
    if (isChanging_ || (currentScreen && !IsInControl())) return;
    lastScreen = currentScreen;
    currentScreenEnum = newScreen;
    if (!currentScreen)
        for (const Ref<UIMainScreen>& page : {uiMain, uiLoad, uiOptionsGame})
            page->GetObject().SetActive(false);

    if (newScreen == MAIN_SCREEN::OPTIONS_GAME) currentScreen = uiOptionsGame;
    if (newScreen == MAIN_SCREEN::LOAD) currentScreen = uiLoad;
    if (newScreen == MAIN_SCREEN::MAIN) currentScreen = uiMain;
    if (newScreen == MAIN_SCREEN::NONE || newScreen == MAIN_SCREEN::OPTIONS_MAIN) return;
    currentScreen->Init();
    if (!lastScreen) return currentScreen->In({});

    if (lastScreen == uiOptionsGame && onOptionsShown) onOptionsShown(false);
    isChanging_ = true;
    lastScreen->Out([this] {
        isChanging_ = false;
        currentScreen->In([this] {
            if (currentScreen == uiOptionsGame && onOptionsShown) onOptionsShown(true);
        });
    });
}

void UIMainController::showPopupConfirmation(std::string_view titleKey, std::string_view acceptKey,
                                             std::string_view cancelKey, std::function<void(bool)> callback,
                                             std::string whatIsLost) {
    const bool isForGood = !whatIsLost.empty();
    uiMenuConfirmation->acceptBut->kind = isForGood ? ButtonKind::Danger : ButtonKind::Go;
    uiMenuConfirmation->In(LocaleManager::getLiteral(titleKey), LocaleManager::getLiteral(acceptKey),
                           LocaleManager::getLiteral(cancelKey), std::move(callback));
    Popup& popup = *uiMenuConfirmation->popup;
    popup.icon = isForGood ? "bin" : "quit";
    popup.tint = isForGood ? Style::redTint : Style::accentTint;
    popup.text = std::move(whatIsLost);
}
