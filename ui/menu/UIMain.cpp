#include "ui/menu/UIMain.h"

#include <algorithm>
#include <utility>

#include "platform/core/Files.h"
#include "platform/core/Log.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/system/System.h"
#include "platform/ui/Style.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Label.h"
#include "services/online/Logros.h"
#include "services/online/ServerAddresses.h"
#include "services/saving/GameSaver.h"
#include "services/saving/SaveGameDataManager.h"
#include "services/settings/PlayerPrefsCustom.h"
#include "services/startup/Loader.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/Game.h"
#include "tools/debug/OnScreenLog.h"
#include "ui/framework/UILoading.h"
#include "ui/input/FirstSelected.h"
#include "ui/input/GamepadGUIController.h"
#include "ui/menu/UIMainController.h"
#include "ui/menu/UIPopupAlert.h"

using namespace platform;

COMPONENT(UIMain, buttonContinue, buttonNew, buttonLoad, goesOn, lastGame, popup)

void UIMain::OnClick(std::string_view button, void (UIMain::*action)()) {
    Listen(GetObject().Need(button).NeedComponent<Button>().clicked, [this, action] { (this->*action)(); });
}

void UIMain::Awake() {
    OnClick("Continue", &UIMain::OnButtonContinueClicked);
    OnClick("New", &UIMain::OnButtonNewClicked);
    OnClick("Load", &UIMain::OnButtonLoadClicked);
    OnClick("Options", &UIMain::OnButtonOptionsClicked);
    OnClick("Quit", &UIMain::OnButtonQuitClicked);
    OnClick("Photos", &UIMain::OnButtonInstagram);
    OnClick("News", &UIMain::OnButtonTwitter);
    OnClick("Friends", &UIMain::OnButtonFacebook);
    OnClick("Videos", &UIMain::OnButtonYoutube);
    for (const auto& [button, network] : {std::pair("Photos", "INSTAGRAM"),
                                          {"News", "TWITTER"},
                                          {"Friends", "FACEBOOK"},
                                          {"Videos", "YOUTUBE"}})
        GetObject().Need(button).SetActive(!ServerAddresses::SocialPage(network).empty());
}

// ---- Which game "Continue" opens

void UIMain::Init() {
    Loader::Reset();
    isLoadingSomething = false;
    Game::Test_CameThroughMainMenu = true;
    // A game that was left while the star went out of the house still waits for the next scene. Here it ends.
    Game::currentEngine = nullptr;

    const std::vector<std::string> slots = SaveGameDataManager::Instance().GetSlots();
    const SaveMetadata newest = slots.empty() ? SaveMetadata() : SaveMetadata::parse(slots.front());
    const bool canGoOn =
        SaveGameDataManager::Instance().ExistsAnySlot() && !slots.empty() && newest.IsPlayable();
    buttonContinue->interactable = canGoOn;
    buttonLoad->interactable = !slots.empty();
    buttonNew->interactable = true;
    buttonNew->kind = canGoOn ? ButtonKind::Plain : ButtonKind::Go;
    if (!canGoOn) {
        LogInfo("files jugables ", slots.size());
        for (const std::string& slot : slots)
            if (!slot.empty()) LogInfo("filename ", slots.front(), " meta ", newest.channel_type);
        const auto other = std::ranges::find_if(
            slots, [](const std::string& slot) { return SaveMetadata::parse(slot).IsPlayable(); });
        if (other != slots.end()) {
            const SaveMetadata game = SaveMetadata::parse(*other);
            OnScreenLog::Add(
                Join("No continue pero partida existente: ", game.channel_type, " name ", game.channel_name));
        }
    }
    goesOn->SetActive(canGoOn);
    if (canGoOn)
        lastGame->text = newest.level > 0 ? LocaleManager::getLiteral("_menu_last_game", "name", newest.alias,
                                                                      "n", Join(newest.level))
                                          : newest.alias;

    for (const Ref<Button>& button : {buttonContinue, buttonNew})
        for (FirstSelected* old : button->GetObject().FindComponents<FirstSelected>()) old->Destroy();
    (canGoOn ? buttonContinue : buttonNew)->GetObject().AddComponent<FirstSelected>();
    if (GamepadGUIController::instance) GamepadGUIController::instance->ResetPanel();
    Logros::Unlock(LogroID::ACH_WELCOME);
    TellProblems();
}

void UIMain::TellProblems() {
    if (std::exchange(GameSaver::wasUnplayable, false))
        return popup->showAlertMessage(LocaleManager::getLiteral("_save_is_damaged"));
    static bool isTold = false;
    const std::string why = SaveGameDataManager::WhyNothingCanBeSaved();
    if (!why.empty() && !std::exchange(isTold, true)) popup->showAlertMessage(why);
}

// ---- Starting a game. `isLoadingSomething` stays set if that succeeds, because the menu closes.

void UIMain::OnButtonContinueClicked() {
    if (isLoadingSomething) return;
    buttonContinue->interactable = false;
    LoadLastGame();
}

void UIMain::LoadLastGame() {
    isLoadingSomething = true;
    UILoading::instance().ShowLoading();
    SaveGameDataManager::Instance().LoadLastGame([self = Ref(this)](bool loaded) {
        // Don't ask for the newest slot again, because a folder of copies may answer otherwise now.
        const std::string slot = platform::Path(SaveGameDataManager::lastSlotPathLoaded).stem().string();
        const bool plays = loaded && GameSaver::StartGameLoaded(slot);
        if (plays || !self) return;
        self->TellThatItIsCorrupt(loaded ? "Currupt Savegame B" : "Currupt Savegame C");
        UILoading::instance().HideLoading();
    });
}

void UIMain::TellThatItIsCorrupt(std::string_view reason) {
    buttonContinue->interactable = false;
    goesOn->SetActive(false);
    if (GamepadGUIController::instance) GamepadGUIController::instance->SetFirstItem(buttonNew.Get());
    isLoadingSomething = false;
    LogError(reason);
    popup->showAlertMessage(SaveGameDataManager::WhyNotPlayable());
}

void UIMain::OnButtonNewClicked() {
    if (isLoadingSomething) return;
    isLoadingSomething = true;
    Style::SetAccent(Accent::Gaming);  // as at the start, because the new star has no channel yet
    UILoading::instance().ShowLoading();
    SaveGameDataManager::Instance().LoadDefaultGame([this](bool loaded) {
        LogInfo("XXXXXX => Load Scene Intro Cinematic");
        if (loaded) return Loader::LoadScene("Intro Cinematic 2");
        isLoadingSomething = false;
        UILoading::instance().HideLoading();
    });
    Game::slotToLoad = -1;
    GameSaver::SetSaveGameName({});
    Game::currentEngine = nullptr;
}

// ---- Other pages, leaving the game, and links

void UIMain::OnButtonLoadClicked() {
    if (!isLoadingSomething)
        UIMainController::GetInstance()->ChangeScreen(UIMainController::MAIN_SCREEN::LOAD);
}
void UIMain::OnButtonOptionsClicked() {
    UIMainController::GetInstance()->ChangeScreen(UIMainController::MAIN_SCREEN::OPTIONS_GAME);
}
void UIMain::OnButtonQuitClicked() {
    UIMainController::GetInstance()->showPopupConfirmation("_confirm_exit", "_menu_leave", "_button_cancel",
                                                           [](bool accepted) {
                                                               if (!accepted) return;
                                                               PlayerPrefsCustom::Save();
                                                               System::Quit();
                                                           });
}

void UIMain::OnButtonFacebook() {
    System::OpenLink(ServerAddresses::SocialPage("FACEBOOK"));
}
void UIMain::OnButtonTwitter() {
    System::OpenLink(ServerAddresses::SocialPage("TWITTER"));
}
void UIMain::OnButtonInstagram() {
    System::OpenLink(ServerAddresses::SocialPage("INSTAGRAM"));
}
void UIMain::OnButtonYoutube() {
    System::OpenLink(ServerAddresses::SocialPage("YOUTUBE"));
}
