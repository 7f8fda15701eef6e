#include "services/startup/Splashscreen.h"

#include "platform/core/Log.h"
#include "platform/input/Input.h"
#include "platform/input/Key.h"
#include "platform/scene/ComponentType.h"
#include "platform/sound/Sound.h"
#include "services/online/GooglePlayGamesManager.h"
#include "services/saving/SaveGameDataManager.h"
#include "services/settings/PlayerPrefsCustom.h"
#include "services/sound/SoundManager.h"
#include "services/startup/Loader.h"
#include "ui/framework/UILoading.h"
#include "ui/framework/UISplashScreen.h"
#include "ui/input/GameCursor.h"
#include "ui/input/InputEventManager.h"

using namespace platform;

COMPONENT(Splashscreen, uiSplash)

bool Splashscreen::bAutoAuthenticate = true;

void Splashscreen::Awake() {
    if (SaveGameDataManager::Instance().initialized) return;  // the game has restarted in another language
    PlayerPrefsCustom::Initialize([] { InputEventManager::ConfigureInputFirstExecution(); });
}

void Splashscreen::Start() {
    LogInfo("start splashscreen");
    if (bAutoAuthenticate && !GooglePlayGamesManager::Instance().Authenticated()) {
        uiSplash->CanShowLocaleAutoAuthenticate();
        GooglePlayGamesManager::Instance().Authenticate([self = Ref(this)] {
            bAutoAuthenticate = false;
            if (self) self->OfferToGoOn();
        });
    } else {
        OfferToGoOn();
    }
    GameCursor::instance().HideCursor();  // there is nothing to click yet
    if (UILoading::Exists() && UILoading::instance().IsShowing()) UILoading::instance().HideLoading();
}

void Splashscreen::OfferToGoOn() {
    uiSplash->CanShowLocaleDependantContent();
    menuMusic_ = SoundManager::getMusic("menu_music");
    // The first start on a computer makes each piece of music, which takes some seconds. A new game begins
    // with a film, so make its music now.
    SoundManager::getMusic("intro_cinematic");
    CallLater(1, [this] { CanJumpNow(); });
}

void Splashscreen::CanJumpNow() {
    LogInfo("CanJumpNow");
    // Prepare the menu's music now, so that it can start at once when the player goes on.
    if (menuMusic_) menuMusic_->GetBuffer(false);
    uiSplash->ShowSkip();
    uiSplash->ShowSaveInfo();
    ListenWhileEnabled(InputEventManager::OnOK, [this] { OnSkipSplashScreen(); });
    ListenWhileEnabled(InputEventManager::OnAnyButton, [this] { OnSkipSplashScreen(); });
    if (InputEventManager::IsGamePadControlled) return;
    GameCursor::instance().ShowCursor();
    GameCursor::instance().SetCursor(GameCursor::CursorType::NORMAL, true);
}

// Goes on to the menu. A left click here switches the game to the mouse, and a button of the
// gamepad to the gamepad.
void Splashscreen::OnSkipSplashScreen() {
    if (std::exchange(has_jumped, true)) return;
    const bool byMouse = Input::IsHeld(Input::MouseButton::Left) ||
                         Input::WasPressed(Input::MouseButton::Left) || !Input::Touches().empty();
    const bool byKeys = Input::IsHeld(Key::Return) || Input::IsHeld(Key::Space) ||
                        Input::IsHeld(Input::MouseButton::Right) || Input::IsHeld(Input::MouseButton::Middle);
    const bool byPad = InputEventManager::WasPadPressed();
    const bool wasGamepad = InputEventManager::IsGamePadControlled;
    const auto choose = [](bool gamepad) {
        PlayerPrefsCustom::SetInt("IS_CONTROL_CONFIGURED", 1);
        InputEventManager::ChangeGamepadControl(gamepad, true);
    };
    if (byKeys)
        choose(wasGamepad);
    else if (byMouse && wasGamepad)
        choose(false);
    else if (byPad && !wasGamepad)
        choose(true);
    JumpToSaveInfo();
}

void Splashscreen::JumpToSaveInfo() {
    CancelCalls();
    InputEventManager::blockInput = true;  // until the menu is there
    JumpToMain();
}

void Splashscreen::JumpToMain() {
    if (std::exchange(hasJumped, true)) return;
    CancelCalls();
    SoundManager::setCurrentMusic("menu_music");
    Loader::LoadScene("main");
}

void Splashscreen::GamepadDisconnected() {
    InputEventManager::ChangeGamepadControl(false, false);
    uiSplash->ChangeMessage();
    GameCursor::instance().SetCursor(GameCursor::CursorType::NORMAL, true);
}
