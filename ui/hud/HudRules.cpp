#include "ui/hud/HudRules.h"

#include "characters/avatar/BipedBones.h"
#include "characters/camera/CameraControllers.h"
#include "characters/camera/CameraMove.h"
#include "characters/machine/OrderKinds.h"
#include "characters/machine/PlayerStateManager.h"
#include "data/tables/Moda_set.h"
#include "minigames/restaurant/DesafioCocina.h"
#include "platform/render/Camera.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/Widget.h"
#include "services/interface/Tutorial.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/scene/Game.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/framework/Hud.h"
#include "ui/framework/UIController.h"
#include "ui/tutorial/TutorialManager.h"
#include "ui/tutorial/states/MainTutorial.h"
#include "ui/tutorial/states/OutingLessons.h"
#include "world/objects/HouseRules.h"

using namespace platform;

Game* HudRules::OpenGame() {
    Game* const game = Game::instance.Get();
    return game && !game->loading ? game : nullptr;
}
Engine* HudRules::RunningGame() {
    return OpenGame() ? Engine::Get().Get() : nullptr;
}
PlayerStateManager* HudRules::Player() {
    const Game* const game = Game::instance.Get();
    return game && !game->player.empty() ? game->player.front().Get() : nullptr;
}

PlayerStateManager* HudRules::TeammateAtHome() {
    for (const auto& one : Game::instance->player)
        if (one && one.Get() != Player() && one->IsActive()) return one.Get();
    return nullptr;
}

bool HudRules::AreHandsBusy(EPlayerStates state) {
    // clang-format off
    switch (state) {
        using enum EPlayerStates;
        case PS_PlayComputerDuo: case PS_ConsoleUse: case PS_UsePortable: case PS_UseTablet:
        case PS_PlayConsoleDuo: case PS_PlayPortableDuo: case PS_PlayTabletDuo:
        case PS_PlayMusic: case PS_PlayMusicDuo:
        case PS_HouseCocina: case PS_HouseCocinaDuo: case PS_HouseCocinaTecnica:
            return true;
        default:
            return false;
    }
    // clang-format on
}

bool HudRules::IsFixed(EOrderActions kind) {
    return OrderKind::Of(kind).whenStopped == OrderKind::Fixed;
}

bool HudRules::DoesTutorialHidePhone() {
    return Tutorial::IsRunning() && !Engine::Get()->tutorial->IsCompleted<TutorialStateEstudiar>();
}
bool HudRules::DoesTutorialNeedPhone() {
    if (!Tutorial::IsRunning()) return false;
    const TutorialManager& tutorial = *Engine::Get()->tutorial;
    return tutorial.IsActive<TutorialStateMuro>() || tutorial.IsActive<TutorialStateSelfie>() ||
           tutorial.IsActive<TutorialStateEvento>();
}

void HudRules::TellStoryOfPhone(int model) {
    Engine::Get()->narrativa->OnConfigureMobileEvent(model);
}
bool HudRules::CanVisitFairs() {
    const auto engine = Engine::Get();
    return engine && engine->narrativa && engine->narrativa->CanAccessFerias();
}
// Returns whether the HUD's pause key does nothing: while the player gives a concert or plays an arcade game,
// and in the restaurant until the countdown is over.
bool HudRules::DoesMinigameRefusePause() {
    if (DesafioCocina::Instance) return DesafioCocina::Instance->IsCountingDown();
    return UIController::instance && UIController::instance->IsMiniGameVisible();
}
bool HudRules::IsSomethingOpen() {
    const auto& screens = UIController::instance;
    return screens && (screens->IsPauseActive() || screens->IsThereSomePopupOrScreenVisible());
}

bool HudRules::IsMainCameraActive() {
    const Game* const game = Game::instance.Get();
    return game && game->cameras && game->cameras->GetActiveCamera() == game->cameras->mainCamera;
}

void HudRules::GoAndLookAt(PlayerStateManager& character) {
    const Ref<Camera> camera = Game::instance->cameras->mainCamera;
    if (auto* const mover = camera->GetObject().GetComponent<CameraMove>())
        mover->GoAndLookAt(character.GetObject());
}

SceneObject& HudRules::HeadOf(PlayerStateManager& character) {
    const BipedBones* const bones = character.GetBipedbones();
    return bones && bones->headBone ? *bones->headBone : character.GetObject();
}

void HudRules::TakePhone(PhonePage page) {
    PlayerStateManager* const player = Player();
    if (!player) return;
    player->SetMobileScreen(int(page));
    player->EnqueueAction({EOrderActions::OA_Mobile, *player});
}

bool HudRules::IsA(const Component& component, std::string_view className) {
    const ComponentType* const type = ComponentType::Find(ComponentType::NameOf(component));
    return type && type->IsA(className);
}

void HudRules::SetTooltip(Widget& widget, std::string_view textKey) {
    widget.tooltip = textKey.empty() ? std::string() : LocaleManager::getLiteral(textKey);
}
