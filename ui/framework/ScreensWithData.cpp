// Screens that UIController opens with something to show, and portraits for popups.
#include "characters/camera/CameraControllers.h"
#include "characters/machine/PlayerStateManager.h"
#include "data/tables/Event.h"
#include "data/tables/Video.h"
#include "minigames/arcade/MiniGameController.h"
#include "platform/render/Camera.h"
#include "platform/render/Picture.h"
#include "platform/render/RenderTexture.h"
#include "platform/scene/SceneObject.h"
#include "services/interface/Errands.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "services/sound/SoundManager.h"
#include "services/startup/Loader.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelScreens.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "simulation/engine/Game.h"
#include "simulation/engine/IntroStartHouseController.h"
#include "simulation/market/Collaborators.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/video/cards/CardsDAO.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/video/studio/GenerateVidstars.h"
#include "simulation/video/studio/RealtimeCharacterGenerator.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/framework/Hud.h"
#include "ui/framework/UIController.h"
#include "ui/framework/UIGenericScreen.h"
#include "ui/notifications/UINotificationBox.h"
#include "ui/notifications/UINotificationsManager.h"
#include "ui/popups/UIGenericPopupRival.h"
#include "ui/video/VideoScreens.h"
#include "ui/video/editor/UIVideoEditor.h"
#include "world/objects/computer/TComputer.h"
#include "world/places/Concierto.h"

using namespace platform;

namespace {

bool IsConcertPlayed() {
    const Escenario scene = Loader::ActualScene;
    return (scene == Escenario::Conciertos1 || scene == Escenario::Conciertos2 ||
            scene == Escenario::Conciertos3) &&
           Concierto::IsPlayedByPlayer();
}

bool IsOwnPerson(const VidstarController& vidstar) {  // the player's Vidstar, or one of the team
    const Ref<Engine> engine = Engine::Get();
    return vidstar.GetID() == engine->vidstar->GetID() ||
           engine->collaborators->IsCollaborator(vidstar.GetID());
}

// As the engine holds it.
Engine::Video Held(const VideoMaker* video) {
    const Ref<Engine> engine = Engine::Get();
    for (const Engine::Video& held : engine->videoMaker)
        if (held.get() == video) return held;
    return engine->pendingWorkingVideoMaker.get() == video ? engine->pendingWorkingVideoMaker : nullptr;
}

Ref<TComputer> ComputerOf(int group) {
    for (const auto& thing : Game::instance->tObjects)
        if (auto* const computer = dynamic_cast<TComputer*>(thing.Get());
            computer && computer->GetGroup() == group)
            return computer;
    return nullptr;
}

}  // namespace

// ---- People

void UIController::ShowStats(VidstarController* vidstar, EPopup, bool fromBoxmenu, Callback callback) {
    Ui::ShowScreen(ProfileToShow{vidstar, fromBoxmenu}, std::move(callback));
}

void UIController::ShowProfile(VidstarController* npc, bool contratar, EPopup parentScreen,
                               bool fromBoxmenu) {
    if (!npc) npc = Engine::Get()->vidstar.get();
    if (contratar || IsOwnPerson(*npc))
        ShowStats(npc, parentScreen, fromBoxmenu);
    else
        Ui::ShowScreen(FriendOnPhone{npc});
}

// ---- Videos

void UIController::ShowVideoDetail(DAO::Video* v) {
    Ui::ShowScreen(VideoToShow{v});
}

void UIController::ShowPopupNewCard(std::vector<DAO::Action_card*> cards) {
    Ui::ShowScreen(CardsOnOffer{{cards.begin(), cards.end()}});
}

void UIController::ShowCardsGameScreen(VideoMaker* vm, Callback callback) {
    const Ref<Game> game = Game::instance;
    const Ref<Engine> engine = Engine::Get();
    game->SetCurrentFloor(game->player.front()->currentFloor);
    engine->SelectVidstarAt(0);
    engine->currentWorkingVideoMaker = Held(vm);
    ShowScreen(EPopup::VideoCardsGame, std::move(callback));
}

// The camera flies to the monitor; the screen opens when it is there.
void UIController::ShowCreativityScreen(VideoMaker* vm) {
    const Ref<Engine> engine = Engine::Get();
    engine->currentWorkingVideoMaker = Held(vm);
    const Ref<TComputer> computer = ComputerOf(Errands::Get().pc_group_selected);
    if (!computer) return;
    engine->pause();
    CameraControllers& cameras = *Game::instance->cameras;
    const SceneObject& start = cameras.mainCamera->GetObject();
    SceneObject& flying = *computer->creativityCamera;
    flying.SetPosition(start.GetPosition());
    flying.SetTurn(start.GetTurn());
    const Ref<Camera> camera = flying.GetComponent<Camera>();
    cameras.SetCamera(camera);
    SoundManager::playSound("tutorial_zoom");
    const SceneObject& end = *computer->endCameraCreativityTransform;
    cameras.MoveCameraTo(camera, end.GetPosition(), DegreesFromTurn(end.GetTurn()), 2, [this] {
        const ChannelType channel = Engine::GetChannelType();
        if (channel == ChannelType::Music)
            ShowScreen(EPopup::CreativityMusic);
        else if (channel == ChannelType::Gaming || channel == ChannelType::Cocina ||
                 channel == ChannelType::Moda)
            ShowScreen(EPopup::Creativity);
    });
}

void UIController::ShowVideoResult(VideoMaker* vm) {
    CallLater(.1f, [video = Held(vm)] { Ui::ShowScreen(VideoToPublish{video}); });
}

// ---- Portraits

void UIController::GetPhoto(VidstarController* vidstar, std::function<void(Sprite)> callback) {
    if (vidstar && vidstar->data && Game::instance && Game::instance->vidstarGen)
        Game::instance->vidstarGen->GetPhoto(vidstar, std::move(callback));
    else
        callback(nullptr);
}

namespace {
VidstarController* StoryFriend() {
    return Engine::Get()->narrativa->GetVidstarController().Get();
}
VidstarController* OldMe() {
    return Narrativa::GetOldMeController().Get();
}
}  // namespace

void UIController::GetFriendFace(std::function<void(Sprite)> callback) {
    if (friendFace) return callback(friendFace);
    GetPhoto(StoryFriend(), [this, callback](Sprite face) { callback(friendFace = std::move(face)); });
}
void UIController::GetOldMeFace(std::function<void(Sprite)> callback) {
    if (oldMeFace) return callback(oldMeFace);
    GetPhoto(OldMe(), [this, callback](Sprite face) { callback(oldMeFace = std::move(face)); });
}

void UIController::GetPersonRender(VidstarController* controller,
                                   std::function<void(std::shared_ptr<Texture>, int id)> callback) {
    if (const auto studio = RealtimeCharacterGenerator::Instance())
        studio->GetRT(controller, std::move(callback));
}
void UIController::ReleasePersonRender(int id) {
    if (const auto studio = RealtimeCharacterGenerator::Instance()) studio->Release(id);
}

// ---- The end of a game

// The speaker takes some frames to appear.
static Routine ActGameOver(Ref<UIGenericPopupRival> popup) {
    co_await Until([popup] { return popup->renderTextureId != 0; });
    if (const auto studio = RealtimeCharacterGenerator::Instance())
        studio->SetTrigger(RealtimeCharacterGenerator::eAnimTrigger::Gameover, popup->renderTextureId);
}

void UIController::ShowGameOver(std::string_view title, std::string_view text) {
    HideAllScreens();
    Engine::Get()->pause();
    if (uiGameOver) uiGameOver->SetActive(true);
    UIGenericPopup::Data news{.type = UIGenericPopup::EType::RIVAL,
                              .title = LocaleManager::getLiteral(title),
                              .des = LocaleManager::getLiteral(text),
                              .vidstar = OldMe()};
    news.callbackResult = [this](bool) {
        Game::instance->loading = true;
        if (uiNotificationsManager) uiNotificationsManager->notification->HideAll();
        Loader::LoadScene("checkpoint_loader");
    };
    SoundManager::playSound("people_popup_enter");
    popRival->Show(news);
    popRival->StartRoutine(ActGameOver(popRival));
}

// The cards of the first new level are a present; later ones cost ideas.
static void TellOfCardPresent(int reached) {
    constexpr int level = 2;
    const auto present = [] {
        return Engine::Get()->vidstar->GetLevel() <= level
                   ? CardsDAO::getNewCardsIfAvailable(Engine::GetSavegame(), level, 3)
                   : CardsDAO::Cards();
    };
    if (reached != level || present().empty()) return;
    News news(News::EType::NEW_PRODUCT);
    news.title = LocaleManager::getLiteral("new_card_present_title");
    news.des = LocaleManager::getLiteral("new_card_present_desc");
    news.icon = "gift";
    news.color = News::eventcolor::yellow;
    news.waitTime = 0;
    news.callback = [present](ShownNews& shown) {
        shown.HideNotification(2);
        Ui::Withdraw(News::EType::NEW_CARDS);
        if (CardsDAO::Cards cards = present(); !cards.empty()) Ui::ShowScreen(CardsOnOffer{std::move(cards)});
    };
    Ui::Tell(std::move(news));
}

void UIController::TellOfNewCards() {
    const int next = Engine::Get()->vidstar->GetLevel() + 1;
    TellOfCardPresent(next);
    if (CardsDAO::getNewCardsIfAvailableInYourLevel(Engine::GetSavegame(), next, 100).empty() ||
        uiNotificationsManager->notification->IsNotificationActive(News::EType::NEW_CARDS))
        return;
    News news(News::EType::NEW_CARDS);
    news.title = LocaleManager::getLiteral("_notification_progress_card_title");
    news.des = LocaleManager::getLiteral("_notification_progress_card_desc");
    news.color = News::eventcolor::yellow;
    news.waitTime = 0;
    news.on_top = true;
    news.callback = [this](ShownNews&) { ShowScreen(EPopup::CardsAlbum, [] { Hud::CloseMenus(); }); };
    uiNotificationsManager->EnqueueNotification(std::move(news));
}

// ---- When popups must wait

bool UIController::IsMiniGameVisible() const {
    const Escenario scene = Loader::ActualScene;
    return IsConcertPlayed() || scene == Escenario::Restaurante1 || scene == Escenario::Restaurante2 ||
           scene == Escenario::Restaurante3 || MiniGameController::currentMiniGame;
}
bool UIController::pedoMostrarPopUps() const {
    return !IsConcertPlayed();
}

bool UIController::MayShowPopups() const {
    using State = EPlayerStates;
    if (Tutorial::IsRunning() || IntroStartHouseController::IsAnyPlaying()) return false;
    if (IsScreenActive(EPopup::VideoCardsGame)) return false;
    if (activePopup && dynamic_cast<UIVideoEditor*>(activePopup.Get()) && activePopup->IsShown())
        return false;
    const Game& game = *Game::instance;
    const bool hasPlayer = !game.player.empty() && game.player.front() && game.player.front()->IsActive();
    if (!hasPlayer) return Loader::ActualScene == Escenario::Premis;

    constexpr State busy[] = {
        State::PS_ComputerUse,     State::PS_PlayComputerDuo,   State::PS_ConsoleUse,
        State::PS_UsePortable,     State::PS_UseTablet,         State::PS_PlayConsoleDuo,
        State::PS_PlayPortableDuo, State::PS_PlayTabletDuo,     State::PS_HouseCocina,
        State::PS_HouseCocinaDuo,  State::PS_HouseCocinaTecnica};
    const State state = game.player.front()->currentStateEnum;
    if (std::find(std::begin(busy), std::end(busy), state) != std::end(busy)) return false;
    if (Loader::IsInHouse() && (state == State::PS_PlayMusic || state == State::PS_PlayMusicDuo))
        return false;

    const Engine::Video video = game.GetEngine()->GetMyVidstarWorkingVideo();
    return !video || video->data->Automatic != 0 ||
           (video->status != VideoMaker::EState::Editing && video->status != VideoMaker::EState::Pending);
}
