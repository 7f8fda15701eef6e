/*
 * Stops the game while the pause screen is open and switches among its four panels: main, options,
 * controls and confirmation. In stores the time scale and whether the camera could move, and Out
 * gives both back. The confirmation panel serves two kinds of question, and reload_ tells them
 * apart. If reload_ is set, accepting runs it; if it is empty, accepting saves the game and then
 * leaves for the scene "main".
 */
#include "ui/framework/UIOptionsScreen.h"

#include "characters/camera/CameraMove.h"
#include "data/tables/Event.h"
#include "minigames/arcade/MiniGameController.h"
#include "minigames/catwalk/ModaMinigameController.h"
#include "minigames/concert/MiniJuego.h"
#include "minigames/restaurant/DesafioCocina.h"
#include "platform/core/Log.h"
#include "platform/core/Time.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Label.h"
#include "services/saving/GameSaver.h"
#include "services/settings/GameSettings.h"
#include "services/startup/Loader.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/Game.h"
#include "simulation/stories/EventController.h"
#include "ui/framework/UIController.h"
#include "ui/framework/UILoading.h"
#include "ui/framework/UIOptionsScreen_PanelControls.h"
#include "ui/input/GamepadGUIController.h"
#include "ui/input/InputEventManager.h"
#include "ui/menu/UIMainGameOptions.h"
#include "ui/notifications/UINotificationBox.h"
#include "ui/notifications/UINotificationsManager.h"
#include "world/places/Place.h"

using namespace platform;

COMPONENT_FROM(UIOptionsScreen, UIGenericScreen, mainPanel, gameOptions, gameControls, exitConfirmPanel,
               exitConfirmText, exitConfirmAcceptText, exitConfirmCancelText)

// ---- Opening and closing. While the screen is open, everything in the game stands still, not only its clock

void UIOptionsScreen::In(delegate_InFinished callback) {
    // While a game is loading the screen stays closed, and callback is not called.
    if (Game::instance && Game::instance->loading) return;
    // Must be read before the scale is set to 0, or Out would give back 0 and the game would stay
    // frozen.
    startingtimeScale = Time::Scale();
    Time::SetScale(0);
    UIGenericScreen::In({});
    FillData();
    ListenToKey(InputEventManager::OnStart, [this] { OnButtonContinue(); });
    // Also read before the change below. Without a CameraMove it becomes false, and Out leaves the
    // camera alone.
    couldCameraMove_ = CameraMove::instance && CameraMove::instance->canMoveCamera;
    if (CameraMove::instance) CameraMove::instance->CanMoveCamera(false);
    if (callback) callback();
}

void UIOptionsScreen::Out(delegate_OutFinished callback) {
    // A screen that is not shown has nothing to give back. Going on from here would overwrite the
    // present time scale with an old one.
    if (!IsShown()) return UIGenericScreen::Out(std::move(callback));
    UIGenericScreen::Out({});
    Time::SetScale(startingtimeScale);
    GameSettings::SavePlayerPrefsPendingChanges();
    if (CameraMove::instance && couldCameraMove_) CameraMove::instance->CanMoveCamera(true);
    if (callback) callback();
}

void UIOptionsScreen::Awake() {
    const auto onClick = [this](std::string_view button, void (UIOptionsScreen::*action)()) {
        Listen(GetObject().Need(button).NeedComponent<Button>().clicked,
               [this, action] { (this->*action)(); });
    };
    onClick("Continue", &UIOptionsScreen::OnButtonContinue);
    onClick("Options", &UIOptionsScreen::OnButtonOptions);
    onClick("Controls", &UIOptionsScreen::OnButtonControls);
    onClick("Save", &UIOptionsScreen::OnButtonSave);
    onClick("Exit", &UIOptionsScreen::OnButtonExit);
    // The three buttons share one way back, which also drops a reload that waits for an answer.
    for (const std::string_view back : {"LeaveOptions", "LeaveControls", "Stay"})
        onClick(back, &UIOptionsScreen::OnButtonBack);
    Listen(exitConfirmAcceptText->clicked, [this] { OnAcceptExitButton(); });
    Listen(exitConfirmCancelText->clicked, [this] { OnCancelExitButton(); });
}

// ---- Switching between the panels

void UIOptionsScreen::ShowPanel(const Ref<SceneObject>& shown) {
    // One call sets all four panels, so the previous one needn't be known: the panel equal to
    // shown is switched on, the others off.
    for (const auto& panel :
         {mainPanel, Ref(gameOptions->GetObject()), Ref(gameControls->GetObject()), exitConfirmPanel})
        panel->SetActive(panel == shown);
    // The cursor may still rest on a button of the panel that was just hidden.
    if (GamepadGUIController::instance) GamepadGUIController::instance->ResetCursor();
}

void UIOptionsScreen::FillData() {
    // A question left open when the screen last closed must not turn the next question about
    // leaving into a reload.
    reload_ = {};
    gameControls->Init();
    ShowPanel(mainPanel);
}
void UIOptionsScreen::OnButtonBack() {
    // The exchange empties reload_ at once, so a refused reload can't run later.
    if (std::exchange(reload_, {})) return OnButtonOptions();  // which show again what is still valid
    ShowPanel(mainPanel);
}
void UIOptionsScreen::OnButtonOptions() {
    gameOptions->Init();
    ShowPanel(gameOptions->GetObject());
}
void UIOptionsScreen::OnButtonControls() {
    gameControls->UpdatePanelsvisibility();
    ShowPanel(gameControls->GetObject());
}

void UIOptionsScreen::OnButtonContinue() {
    // The start key and cancel go back one step at a time: from the controls the first press leads
    // to the main panel, the second closes the pause.
    if (mainPanel->IsActiveSelf())
        UIController::instance->HidePause();
    else
        OnButtonBack();
}

// ---- Saving and leaving

void UIOptionsScreen::OnButtonSave() {
    // The callback keeps nothing of this screen and looks up the controller anew, so a late result
    // can't touch a screen that is gone.
    GameSaver::SaveGame([](bool saved) {
        const Ref<UIController> screens = UIController::instance;
        if (!screens) return;
        screens->HidePause();
        if (!saved) return screens->ShowAlertPopup(SaveGameDataManager::WhyNotSaved());
        UINotification::Data news(UINotification::EType::SYSTEM_ALERT);
        news.title = LocaleManager::getLiteral("_game_saved_alert_popup");
        news.color = UINotification::eventcolor::blue;
        news.waitTime = 10;
        news.callback = [](ShownNews& box) { box.HideNotification(2); };
        screens->uiNotificationsManager->EnqueueNotification(std::move(news));
    });
}

// Until its result is told, an evening on stage begins again when the game is loaded. Gives no question if
// the player does nothing that would be lost.
static std::string_view QuestionAboutEvening() {
    const Ref<Engine> engine = Engine::Get();
    const auto evening = engine ? engine->eventController->GetEvent() : nullptr;
    // An evening that is known but has not begun loses nothing and gives no question of its own.
    const bool beginsAgain = evening && engine->eventController->HasBegun(*evening);
    if (beginsAgain && MiniJuego::instance) return "concert_leave";
    if (beginsAgain && DesafioCocina::Instance) return "restaurant_leave";
    if (beginsAgain && ModaMinigameController::instance) return "catwalk_leave";
    // A begun evening with none of the three games present ends up here, too. The empty string
    // tells the callers that there is nothing to lose.
    return Place::IsRecordingHere() ? "film_leave" : "";
}

void UIOptionsScreen::OnButtonSaveExit() {
    const std::string_view question = QuestionAboutEvening();
    // Leaving asks in either case: if no evening would be lost, the general question about saving
    // takes its place.
    ShowConfirmPopup(question.empty() ? "_ui_quieres_guardar" : question, "_ui_guardar_partida",
                     "_ui_salir_sin_guardar");
}
void UIOptionsScreen::AskBeforeReload(std::function<void()> reload) {
    const std::string_view question = QuestionAboutEvening();
    if (question.empty()) return reload();
    // Must be stored before ShowConfirmPopup, which looks at reload_ to choose what the panel
    // shows.
    reload_ = std::move(reload);
    ShowConfirmPopup(question, "_ui_guardar_partida", "_cancel");
}
void UIOptionsScreen::OnButtonExit() {
    OnButtonSaveExit();
}

void UIOptionsScreen::ShowConfirmPopup(std::string_view textLiteral, std::string_view textAccept,
                                       std::string_view textCancel) {
    exitConfirmText->text = LocaleManager::getLiteral(textLiteral);
    exitConfirmAcceptText->text = LocaleManager::getLiteral(textAccept);
    exitConfirmCancelText->text = LocaleManager::getLiteral(textCancel);
    // This part belongs to the question about leaving: with reload_ empty it is shown, with a
    // reload waiting it is hidden.
    exitConfirmPanel->Need("IfNotSaved").SetActive(!reload_);
    ShowPanel(exitConfirmPanel);
}

// Saves the game. If that works and the question about leaving is still open, goes to the menu.
void UIOptionsScreen::OnAcceptExitButton() {
    // Taken out of reload_ before it runs, so that one answer runs it once. The options panel
    // replaces the question first.
    if (const auto reload = std::exchange(reload_, {})) {
        ShowPanel(gameOptions->GetObject());
        return reload();
    }
    // The screen may be gone when the result arrives, so self is tested before use.
    GameSaver::SaveGame([self = Ref(this)](bool saved) {
        if (saved) {
            // If the player has gone back meanwhile, the question is no longer active: the game is
            // saved, but not left. Otherwise OnCancelExitButton does the leaving, as it does
            // without saving.
            if (self && self->exitConfirmPanel->IsActive()) self->OnCancelExitButton();
            return;
        }
        if (!UIController::instance) return;
        UIController::instance->HidePause();
        UIController::instance->ShowDiskFullAdvise();
    });
}

void UIOptionsScreen::OnCancelExitButton() {
    // The same button has two meanings: with a reload waiting it refuses and leads back to the
    // options, otherwise it leaves without saving.
    if (reload_) return OnButtonBack();
    const Ref<UIController> screens = UIController::instance;
    if (screens && screens->uiNotificationsManager) screens->uiNotificationsManager->notification->HideAll();
    // Comes before the scene is loaded, as it gives back the time scale that In set to 0.
    Out({});
    if (MiniGameController::currentMiniGame) MiniGameController::CloseCurrentMinigame();
    UILoading::instance().ShowLoading();  // at once, so that the player can't do anything more in this game
    Loader::LoadScene("main");
}
