// Makes a scene ready, a little in each frame, so that the loading bar moves.
#include <algorithm>

#include "characters/camera/CameraControllers.h"
#include "characters/machine/PlayerStateManager.h"
#include "characters/machine/WaitingOrders.h"
#include "characters/people/relations/CastigDAO.h"
#include "characters/people/visitors/GuestsInHouse.h"
#include "data/DAOExcel.h"
#include "data/tables/Savegame.h"
#include "data/tables/Video.h"
#include "data/tables/Vidstar.h"
#include "platform/core/Log.h"
#include "platform/render/Camera.h"
#include "platform/scene/World.h"
#include "services/interface/Errands.h"
#include "services/interface/Ui.h"
#include "services/messages/Messages.h"
#include "services/online/Logros.h"
#include "services/saving/GameSaver.h"
#include "services/sound/SceneMusicLinkScriptable.h"
#include "services/startup/Loader.h"
#include "services/utilities/AssetsLoader.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/Collaborators.h"
#include "simulation/scene/ActionPositions.h"
#include "simulation/scene/Door.h"
#include "simulation/scene/Game.h"
#include "simulation/scene/IntroStartHouseController.h"
#include "simulation/scene/Pending.h"
#include "simulation/shops/fashion/ClothDAO.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/video/studio/GenerateVidstars.h"
#include "simulation/vidstar/ProgressController.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/input/GamepadGUIController.h"
#include "world/furnishing/BoxPresent.h"
#include "world/furnishing/ItemsAssigner.h"
#include "world/furnishing/ObjectFloor.h"
#include "world/furnishing/ObjectsLoader.h"
#include "world/objects/computer/TComputer.h"
#include "world/objects/people/UnexpectedIntruders.h"
#include "world/objects/ways/PlayerSpawn.h"
#include "world/objects/ways/TDoor.h"
#include "world/places/Place.h"

using platform::NextFrame;
using platform::World;

void Game::Initialize() {
    if (loading) return;
    if (!GetObject().GetComponent<EventMessagingManager>()) GetObject().AddComponent<EventMessagingManager>();
    SetCurrentFloor(0);
    loading = true;
    loaded = false;
    Ui::HideRelationBox();
    floorObjects.clear();
    pausableElements.clear();
    friends.clear();
    if (!Test_CameThroughMainMenu) {  // the scene was opened directly: load the newest save
        const DAO::Savegame* newest = nullptr;
        for (const DAO::Savegame* save : DAO::DAOExcel::Savegame->fill())
            if (!newest || save->Save_date > newest->Save_date) newest = save;
        if (newest) slotToSave = slotToLoad = newest->Id;
    }
    StartGame();
}

void Game::StartGame() {
    door = World::Get().FindComponent<Door>();
    StopAllRoutines();
    if (GetObject().IsActive()) StartRoutine(cUpdate());
}

void Game::ObtainFixtures() {
    World& world = World::Get();
    vidstarGen = world.FindComponent<GenerateVidstars>();
    glassArrow.clear();
    for (platform::SceneObject* object : world.FindAllTagged("GlassArrow")) glassArrow.push_back(object);
    actionPositions = world.FindComponent<ActionPositions>();
    cameras = world.FindComponent<CameraControllers>();
    itemsAssigner = world.FindComponent<ItemsAssigner>();
    place = world.FindComponent<Place>();
    box = world.FindComponent<BoxPresent>();
    spawns.clear();
    for (PlayerSpawn* spawn : world.FindComponents<PlayerSpawn>()) spawns.push_back(spawn);
}

static void ShowMainCamera(const platform::Ref<CameraControllers>& cameras, bool shown) {
    if (cameras && cameras->mainCamera) cameras->mainCamera->SetEnabled(shown);
}

// Gets the game for this scene: the one that was running before, a new one, or a saved one.
static platform::Routine ObtainEngine(platform::Ref<Game> game) {
    if (Game::currentEngine) {
        game->engine = std::exchange(Game::currentEngine, nullptr);
        game->isUnsaved = Loader::IsInHouse();
        game->engine->InitEngine();
    } else if (Game::slotToLoad == -1) {
        game->engine = std::make_shared<Engine>();
        Ui::SetLoadingPercent(0.56f);
        co_await NextFrame();
        co_await game->engine->createNewGame(Engine::InitialChannelType);
        Ui::SetLoadingPercent(0.66f);
        co_await NextFrame();
        game->engine->current_house = 0;
        if (const auto setUp = std::exchange(Game::setUpNewGame, nullptr))
            setUp(*game->engine);
        else
            game->engine->InitEngine();
        Game::slotToSave = Game::slotToLoad = Engine::savegame;  // the next scene goes on with this game
        game->isUnsaved = true;
    } else {
        GameSaver::LoadGame(int(Game::slotToLoad));
        Loader::GoOnWithMove();
        // Take a new portrait, because the last one may be newer than this save.
        if (game->vidstarGen) game->vidstarGen->UpdatePhoto(game->engine->vidstar.get());
    }
}

// Hides the loading screen, and tells the rest of the game that the scene is loaded.
static platform::Routine OpenScene(platform::Ref<Game> game) {
    Ui::HideLoading();
    auto* intro = World::Get().FindComponent<IntroStartHouseController>();
    if (intro && Loader::HouseChangePending) {
        intro->StartAnimation();
        ShowMainCamera(game->cameras, false);
        game->OnJobFinished(0);  // the player comes in through the door
    }
    if (Loader::IsInHouse()) Loader::PlayerReachedNewHouse();
    co_await NextFrame();

    game->loading = false;
    game->loaded = true;
    platform::LogInfo("The scene is set up");
    co_await NextFrame();
    Ui::InitHud();
    co_await NextFrame();
    Game::eventSceneChangeFloor.Raise();
    Game::eventLoadingCompleted.Raise();
    Pending::TakeUp();
    co_await NextFrame();
    EventMessagingManager::TriggerEvent(EventOnSceneLoaded());
    static constexpr std::array houses{LogroID::ACH_HOUSE2, LogroID::ACH_HOUSE3, LogroID::ACH_HOUSE4,
                                       LogroID::ACH_HOUSE5, LogroID::ACH_HOUSE6};
    const int house = game->num_house;
    if (house >= 1 && house <= int(houses.size())) Logros::Unlock(houses[std::size_t(house - 1)]);
    Ui::SetLoadingPercent(1);
    // Check for a game over only now that the scene is set up.
    game->engine->CheckShowGameOver();
    // Save a new game at once, and also after the player has come home or moved.
    if (game->isUnsaved) game->Save();
}

platform::Routine Game::cUpdate() {
    ClothDAO::GetAll();  // reads all clothes once
    co_await NextFrame();
    ObtainFixtures();
    co_await NextFrame();
    ShowMainCamera(cameras, false);
    Ui::SetLoadingPercent(0.2f);
    if (itemsAssigner) co_await itemsAssigner->Inizialize(true);
    Ui::SetLoadingPercent(0.4f);
    co_await AssetsLoader::Instance().cLoadUIImages();

    Ui::ShowHud(true);  // the scene before may have hidden it
    if (!co_await ObtainEngine(this) || !engine || engine->isBroken) {
        GameSaver::wasUnplayable = true;
        loading = false;
        Loader::LoadScene("main");
        co_return;
    }
    if (Loader::IsInHouse() && Loader::IsFilmOnTheWay()) {  // the game was left before the star was out
        currentEngine = engine;
        Loader::LoadRoom();
        co_return;
    }
    num_house = engine->current_house;
    Ui::SetLoadingPercent(0.7f);
    co_await NextFrame();

    co_await cLoadNeededPlayers();
    Ui::SetLoadingPercent(0.72f);
    if (Loader::IsInHouse())
        co_await SetUpHouse();
    else
        co_await SetUpPlace();
    Ui::SetLoadingPercent(0.89f);
    co_await NextFrame();

    Ui::HideAllScreens();
    Ui::SetLoadingPercent(0.9f);
    co_await NextFrame();
    engine->SelectVidstarAt(0);
    ShowHouse();
    Ui::SetLoadingPercent(0.98f);
    if (Loader::IsInHouse()) {
        GuestsInHouse::ComeBack();
        co_await NextFrame();  // from now on, waiting orders can refer to the guests
        WaitingOrders::GiveAgain(*player.front());
        co_await GoOnWithVideos();  // last, because the star first does what was ordered before the video
    }
    if (const auto navigator = GamepadGUIController::instance) navigator->CleanScene();
    co_await NextFrame();

    engine->SetSpeedFactor(1);
    ShowMainCamera(cameras, true);
    eventUIShouldInit.Raise();
    co_await NextFrame();
    co_await OpenScene(this);
}

platform::Routine Game::SetUpHouse() {
    engine->unexpectedIntruders->ResetArrow();
    engine->unexpectedIntruders->ResetMom();
    engine->unexpectedIntruders->ResetTechnician();
    co_await engine->objectsLoader->InitScene();
    CastigDAO::HideMonitor();
    engine->progress->CheckBDProgress();
    engine->vidstar->EndEventRates();
    Ui::SetLoadingPercent(0.77f);
    co_await NextFrame();
    co_await SpawnPlayer(nullptr, "", -1, -1, {});
    WaitingOrders::PutBack(*player.front());
    Ui::SetLoadingPercent(0.8f);
    co_await engine->collaborators->InitCollaboratorsAsync();
    Ui::SetLoadingPercent(0.88f);
}

platform::Routine Game::SetUpPlace() {
    if (!place || Loader::ActualScene == Escenario::Unknown)
        platform::LogError("A scene in town needs a Place, and its row in SceneKinds.cpp.");
    const std::string& scene = World::Get().GetSceneName();
    if (!SceneMusicLinkScriptable::Load("sounds/scene_music")->Find(scene))
        platform::LogError("assets/sounds/scene_music.tsv has no line for ", scene,
                           ": the last music goes on.");
    co_await SpawnPlayer(nullptr, "", -1, -1, {});
    if (Loader::Here().isRestaurant)
        co_await VidstarApplyDisfraz(player.front(), int(ClothDAO::Dresscode::Chef));
    if (place) co_await place->cSetup();
}

// Shows the floors. From the third house on, also shows the computers, and lets the player buy missing ones.
void Game::ShowHouse() {
    if (const Character selected = GetSelectedPlayerStateManager()) SetCurrentFloor(selected->currentFloor);
    for (const auto& floor : floorObjects) {
        if (!floor) {
            platform::LogWarning("Warning! item ObjectFloor is null in floorObjects List");
            continue;
        }
        floor->CollectChildcomponents();
        floor->_UpdateFloorVisibility(true);
    }
    numberOfZones = 0;
    for (const auto& object : tObjects)
        if (const auto* computer = dynamic_cast<const TComputer*>(object.Get()))
            numberOfZones = std::max(numberOfZones, computer->GetGroup());
    if (!Loader::IsInHouse() || num_house < 2) return;
    for (int zone = 0; zone <= numberOfZones; ++zone) {
        if (IsPCGroupComplete(zone))
            EnablePcAt(zone);
        else
            CreateGhostPCBasic(zone);
    }
}

// Sends everybody whose video is made automatically back to work on it.
platform::Routine Game::GoOnWithVideos() {
    for (std::size_t i = 0; i < engine->videoMaker.size(); ++i) {
        const Engine::Video video = engine->videoMaker[i];
        if (!video || !video->data || video->data->Automatic != 1 ||
            VideoMaker::IsVideoPublished(video.get()) || video->data->Publish_asap)
            continue;
        const Character maker = GetPlayerFromId(video->data->Id_vidstar, false);
        if (!maker || maker->IsOrderEnqueued(EOrderActions::OA_CreateVideo)) continue;
        Errands::Get().pc_group_selected = int(video->data->Id_group_pc);
        OrderQueue order(EOrderActions::OA_CreateVideo, maker);
        // The star goes on only when no event awaits: see GivingWay.cpp.
        order.waitsForEvent = maker->IsMainPlayer();
        order.isActive = !order.waitsForEvent;
        maker->EnqueueAction(std::move(order));
        co_await NextFrame();
    }
}
