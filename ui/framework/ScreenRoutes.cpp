// Opens screens that need some preparation, such as choosing the right page or moving the camera.
#include "characters/camera/CameraControllers.h"
#include "characters/machine/PlayerStateManager.h"
#include "data/tables/Video.h"
#include "platform/render/Camera.h"
#include "platform/scene/SceneObject.h"
#include "services/interface/Errands.h"
#include "services/interface/Ui.h"
#include "services/sound/SoundManager.h"
#include "simulation/channel/ChannelScreens.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/Collaborators.h"
#include "simulation/scene/Game.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/framework/UIController.h"
#include "ui/video/VideoScreens.h"
#include "world/objects/FindThing.h"
#include "world/objects/computer/TComputer.h"

using namespace platform;

namespace {

bool IsOwnPerson(const VidstarController& vidstar) {  // the player's Vidstar, or one of the team
    const Ref<Engine> engine = Engine::Get();
    return vidstar.GetID() == engine->vidstar->GetID() ||
           engine->collaborators->IsCollaborator(vidstar.GetID());
}

// Returns the engine's shared pointer to this video.
Engine::Video Held(const VideoMaker* video) {
    const Ref<Engine> engine = Engine::Get();
    for (const Engine::Video& held : engine->videoMaker)
        if (held.get() == video) return held;
    return engine->pendingWorkingVideoMaker.get() == video ? engine->pendingWorkingVideoMaker : nullptr;
}

// Returns the chosen computer. If it can't be used or somebody else needs it, chooses a free one,
// if there is one.
TComputer* TakeFreeComputer(const VideoMaker& video) {
    const Game& game = *Game::instance;
    const Ref<PlayerStateManager> maker = game.GetPlayerFromId(video.data->Id_vidstar, true);
    const auto isFree = [&](TComputer& one) {
        return one.IsComplete() && !game.MainPlayersAnyIsWillBeUsing(&one, maker.Get());
    };
    int& group = Errands::Get().pc_group_selected;
    TComputer* const chosen = ComputerAt(group);
    TComputer* const other = chosen && !isFree(*chosen) ? FindThing<TComputer>(isFree) : nullptr;
    if (other) group = other->GetGroup();
    return other ? other : chosen;
}

// Opens the set-up after the camera's flight, unless the player has paused or cancelled the video meanwhile.
void OpenSetUp(std::int64_t maker, const Ref<Camera>& flying) {
    CameraControllers& cameras = *Game::instance->cameras;
    if (VidstarDAO::GetVidstarController(maker)->action() != VidstarAction::Thinking) {
        if (cameras.ActiveCamera == flying) cameras.SetMainCamera();
        return;
    }
    const ChannelType channel = Engine::GetChannelType();
    if (channel == ChannelType::Music)
        Ui::ShowScreen(EPopup::CreativityMusic);
    else if (channel == ChannelType::Gaming || channel == ChannelType::Cocina || channel == ChannelType::Moda)
        Ui::ShowScreen(EPopup::Creativity);
}

}  // namespace

// ---- Screens about people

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

// ---- Screens about videos

void UIController::ShowVideoDetail(DAO::Video* v) {
    Ui::ShowScreen(VideoToShow{v});
}

void UIController::ShowCardsGameScreen(VideoMaker* vm, Callback callback) {
    const Ref<Game> game = Game::instance;
    const Ref<Engine> engine = Engine::Get();
    game->SetCurrentFloor(game->player.front()->currentFloor);
    engine->SelectVidstarAt(0);
    engine->currentWorkingVideoMaker = Held(vm);
    ShowScreen(EPopup::VideoCardsGame, std::move(callback));
}

// Moves the camera to the computer's monitor, and then opens the screen.
void UIController::ShowCreativityScreen(VideoMaker* vm) {
    const Ref<Engine> engine = Engine::Get();
    engine->currentWorkingVideoMaker = Held(vm);
    TComputer* const computer = vm ? TakeFreeComputer(*vm) : nullptr;
    if (!computer) return;
    CameraControllers& cameras = *Game::instance->cameras;
    const SceneObject& start = cameras.mainCamera->GetObject();
    SceneObject& flying = *computer->creativityCamera;
    flying.SetPosition(start.GetPosition());
    flying.SetTurn(start.GetTurn());
    const Ref<Camera> camera = flying.GetComponent<Camera>();
    cameras.SetCamera(camera);
    SoundManager::playSound("tutorial_zoom");
    const SceneObject& end = *computer->endCameraCreativityTransform;
    cameras.MoveCameraTo(camera, end.GetPosition(), DegreesFromTurn(end.GetTurn()), 2,
                         [camera, maker = vm->data->Id_vidstar] { OpenSetUp(maker, camera); });
}

void UIController::ShowVideoResult(VideoMaker* vm) {
    CallLater(.1f, [video = Held(vm)] { Ui::ShowScreen(VideoToPublish{video}); });
}
