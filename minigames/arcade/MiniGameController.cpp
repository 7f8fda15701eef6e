#include "minigames/arcade/MiniGameController.h"

#include <map>
#include <utility>

#include "characters/camera/CameraControllers.h"
#include "characters/camera/CameraMove.h"
#include "characters/machine/PlayerStateManager.h"
#include "minigames/arcade/MiniGameAbstract.h"
#include "platform/core/Log.h"
#include "platform/core/Random.h"
#include "platform/render/Camera.h"
#include "platform/resources/Resources.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/World.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "services/messages/Messages.h"
#include "services/utilities/TransformCopy.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/PlayersBody.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/framework/UIController.h"
#include "ui/hud/UIGame.h"

using namespace platform;

COMPONENT(MiniGameController, container, camerasUsed)

static const std::map<MiniGameType, std::string_view> minigameLocations{
    {MiniGameType::SpaceInvaders, "New_GUI/UIMiniGame/MiniGameSpaceInvaders"},
    {MiniGameType::LunarLander, "New_GUI/UIMiniGame/MiniGameLunar"}};

void MiniGameController::Awake() {
    instance = this;
    ShowCameras(false);
    Listen(World::Get().sceneLoaded, [this](const std::string&) {
        ShowCameras(false);
        // Remove a game that was still open when the last scene ended.
        for (const auto& game : container->GetChildren()) game->Destroy();
    });
}
void MiniGameController::OnEnable() {
    ListenWhileEnabled(Message<EventEndTimeEvent>(), [](const auto&) { CloseCurrentMinigame(); });
}

void MiniGameController::ShowCameras(bool shown) {
    for (const Node& camera : camerasUsed) camera->SetActive(shown);
}

void MiniGameController::LetTheHouseBeClicked(bool allowed) {
    if (!Game::instance || !Game::instance->cameras || !Game::instance->cameras->mainCamera) return;
    if (auto* const moves = Game::instance->cameras->mainCamera->GetObject().GetComponent<CameraMove>())
        moves->CanMoveAndClick(allowed);
}

// ---- Making a game

Ref<MiniGameAbstract> MiniGameController::GetMiniGame(MiniGameType type) {
    if (type == MiniGameType::None) return GetRandomMiniGame();
    const auto location = minigameLocations.find(type);
    if (!instance || location == minigameLocations.end() || !Resources::Exists(location->second, {".xml"}))
        return nullptr;
    return World::Get()
        .Instantiate(location->second, instance->container.Get())
        .GetComponent<MiniGameAbstract>();
}

Ref<MiniGameAbstract> MiniGameController::GetRandomMiniGame() {
    return GetMiniGame(
        std::next(minigameLocations.begin(), std::ptrdiff_t(Random::Shared().Index(minigameLocations.size())))
            ->first);
}

// ---- Opening and closing a game

// No game begins once an evening out is over. At home there is no such limit.
static bool IsTimeUp() {
    return Game::instance->place && Engine::Get()->vidstar->GetRemainingPartyTime() < 0;
}

static void OnGameEnded(float points) {
    MiniGameController::CloseCurrentMinigame();
    PlayerStateManager::OnEvent_eventMinigameCompleteWithScore(int(points));
    Tutorial::CompleteObjective(EObjective::MiniJuego);
}

void MiniGameController::ShowMiniGame(Ref<MiniGameAbstract> minigame) {
    if (!minigame) return;
    if (!instance || !Game::instance || Game::instance->loading) return minigame->GetObject().Destroy();
    if (Ui::IsScreenActive(EPopup::Mobile)) Ui::HideScreen(EPopup::Mobile);
    if (IsTimeUp()) {
        CloseCurrentMinigame();
        return minigame->GetObject().Destroy();
    }
    if (const auto& screens = UIController::instance; screens && screens->uiGame)
        screens->uiGame->OnCancelHUD();
    LogInfo("show minigame ", minigame->GetObject().name);
    CloseCurrentMinigame();
    currentMiniGame = minigame;
    SceneObject& field = minigame->GetObject();
    field.SetParent(*instance->container);
    TransformCopy::GoToZero(field);
    field.SetLocalScale(1);
    PlayerStateManager::OnEvent_StartedMinigame();
    Ui::CloseMenus();
    LetTheHouseBeClicked(false);
    instance->ShowCameras(true);  // Init sets how wide their view is
    minigame->Init(1, OnGameEnded);
}

void MiniGameController::CloseCurrentMinigame() {
    if (!Game::instance || Game::instance->loading || !currentMiniGame) return;
    const Ref<MiniGameAbstract> closed = std::exchange(currentMiniGame, nullptr);
    if (instance) instance->ShowCameras(false);
    if (const Game::Character me = PlayersBody()) me->CancelCurrentAction();
    closed->GetObject().SetActive(false);
    closed->GetObject().Destroy();
    LetTheHouseBeClicked(true);
}
