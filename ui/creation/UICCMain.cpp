#include "ui/creation/UICCMain.h"

#include "characters/avatar/AvatarData.h"
#include "platform/core/Log.h"
#include "platform/core/Text.h"
#include "platform/input/Pointer.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Field.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Panel.h"
#include "services/sound/SoundManager.h"
#include "services/startup/Loader.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/Game.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/creation/CharacterCreation.h"
#include "ui/creation/UICCCanales.h"
#include "ui/creation/UICCEditor.h"
#include "ui/creation/UICCName.h"
#include "ui/creation/UICCPersonality.h"
#include "ui/framework/UIBackToMenu.h"
#include "ui/framework/UILoading.h"
#include "ui/input/GameCursor.h"
#include "ui/input/GamepadGUIController.h"
#include "ui/input/InputEventManager.h"

using namespace platform;

COMPONENT(UICCMain, cc, uiEditor, uiPersonality, uiChannels, uiName, alertPanel, inputName, inputChannel,
          buttonBack, buttonNext, steps)

void UICCMain::Start() {
    GamepadGUIController::Open(*this, [this] { ShowAlert(); });
    Listen(InputEventManager::OnTabLeft, [this] { ChangeSection(-1); });
    Listen(InputEventManager::OnTabRight, [this] { ChangeSection(1); });
    Listen(buttonBack->clicked, [this] { OnButtonPrevious(); });
    Listen(buttonNext->clicked, [this] { OnButtonNext(); });
    ChangeState(STATE::EDITOR);
    GameCursor::instance().SetCursor(GameCursor::CursorType::NORMAL);
}
void UICCMain::OnDestroy() {
    GamepadGUIController::Close(*this);
}

SceneObject& UICCMain::PanelOf(STATE step) const {
    switch (step) {
        case STATE::EDITOR:
            return uiEditor->GetObject();
        case STATE::PERSONALITY:
            return uiPersonality->GetObject();
        case STATE::CHANNELS:
            return uiChannels->GetObject();
        case STATE::NAME:
            break;
    }
    return uiName->GetObject();
}

void UICCMain::ChangeState(STATE newState) {
    state = newState;
    Pointer::EndClicks();  // else a double click on "Next" would skip a page
    for (const EnumMember& step : AllOf<STATE>()) PanelOf(STATE(step.value)).SetActive(false);
    buttonNext->interactable = true;
    buttonNext->text = LocaleManager::getLiteral(state == STATE::NAME ? "_creation_start" : "_creation_next");
    PanelOf(state).SetActive(true);
    ShowSteps();
    if (state == STATE::EDITOR) uiEditor->OnEnter();
    if (state == STATE::PERSONALITY) uiPersonality->OnEnter();
    if (state == STATE::CHANNELS) uiChannels->OnEnter();
    if (state == STATE::NAME) uiName->RefreshData();
}

// Steps that are done are green, and the current one has the accent colour.
void UICCMain::ShowSteps() {
    for (std::size_t i = 0; i < steps.size(); ++i) {
        const bool isNow = int(i) == int(state), isDone = int(i) < int(state);
        steps[i]->fill = isNow ? Style::accent : isDone ? Style::good : Style::sand;
        if (Label* label = steps[i]->GetObject().FindComponent<Label>())
            label->tone = isNow || isDone ? Style::white : Style::dim;
    }
}

void UICCMain::OnButtonNext() {
    if (finish) return;
    if (state == STATE::NAME) {
        cc->FacePlayer();  // because the question is about the face
        return Ask("_confirm_playereditor", &UICCMain::StartGame, ButtonKind::Go);
    }
    const auto next = STATE(int(state) + 1);
    if (next == STATE::NAME) {
        // Keep typed names, but replace a random one that no longer suits the sex or the kind of channel.
        if (inputName->text.Get() == drawnName_ && drawnForSex_ != int(cc->avatar->sex)) generateRandomName();
        if (inputChannel->text.Get() == drawnChannel_ && drawnForType_ != Engine::InitialChannelType)
            generateRandomChannel();
        UILoading::instance().SetPercent(0);
    }
    ChangeState(next);
}
void UICCMain::OnButtonPrevious() {
    if (alertPanel->GetObject().IsActive()) return;
    if (state != STATE::EDITOR) return ChangeState(STATE(int(state) - 1));
    Leave();
}

void UICCMain::Leave() {
    Ask("_confirm_back_menu", &UICCMain::GoToMenu, ButtonKind::Danger);
}
void UICCMain::GoToMenu() {
    if (!std::exchange(backToMainPressed, true)) Loader::LoadScene("main");
}

void UICCMain::ChangeSection(int by) {
    if (state != STATE::EDITOR || alertPanel->GetObject().IsActive()) return;
    uiEditor->OnMenuNavigation(by);
    if (GamepadGUIController::instance) GamepadGUIController::instance->SetFirstItem(uiEditor->GetChosen());
}

void UICCMain::ShowAlert() {
    const Ref<GamepadGUIController> panels = GamepadGUIController::instance;
    if (!panels || !panels->IsPanelActive(&GetObject()) || panels->InItem(&GetObject())) return;
    if (state != STATE::EDITOR) return OnButtonPrevious();
    if (uiEditor->IsInSection()) return uiEditor->OnEnter();
    Leave();
}
// Asks the player a question, and calls `accepted` if the player agrees. The button for agreeing is
// of the kind `yes`.
void UICCMain::Ask(const std::string& question, void (UICCMain::*accepted)(), ButtonKind yes) {
    alertPanel->acceptBut->kind = yes;
    SoundManager::playSound("people_popup_enter");
    alertPanel->In(LocaleManager::getLiteral(question), LocaleManager::getLiteral("_aceptar"),
                   LocaleManager::getLiteral("_cancelar"), [this, accepted](bool yes) {
                       if (yes) (this->*accepted)();
                   });
}

void UICCMain::generateRandomName() {
    drawnForSex_ = int(cc->avatar->sex);
    inputName->text = drawnName_ = VidstarController::GetRandomName(drawnForSex_);
}
void UICCMain::generateRandomChannel() {
    drawnForType_ = Engine::InitialChannelType;
    Guarded([&] { inputChannel->text = drawnChannel_ = ChannelDAO::GetRandomChannelName(drawnForType_); },
            [] { return "a name for the channel"; });
}

void UICCMain::StartGame() {
    finish = true;
    const std::string name(Trim(inputName->text.Get()));
    Game::createdVidstar = std::make_unique<VidstarController>();
    Game::createdVidstar->Init(name, cc->avatar, int(cc->selectedPerks));
    Game::createdVidstar->SetName(name);
    Game::newChannelName = Trim(inputChannel->text.Get());
    Loader::LoadScene("habitacio_tavo_house0");
}
