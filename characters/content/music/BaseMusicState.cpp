#include "characters/content/music/BaseMusicState.h"

#include "characters/camera/CameraControllers.h"
#include "characters/camera/CameraWebCamRealtimeRT.h"
#include "characters/machine/PlayerStateManager.h"
#include "characters/people/behaviours/AI_Base.h"
#include "data/tables/Video.h"
#include "platform/animation/Animator.h"
#include "platform/core/Time.h"
#include "platform/render/Camera.h"
#include "platform/scene/SceneObject.h"
#include "services/sound/PlaySoundInstrument.h"
#include "services/sound/PlayerSoundManager.h"
#include "services/sound/SoundManager.h"
#include "services/startup/Loader.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/Game.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/vidstar/VidstarAction.h"
#include "simulation/vidstar/VidstarController.h"
#include "world/furnishing/ObjectsLoader.h"
#include "world/objects/computer/TCroma.h"
#include "world/objects/work/TGenericInstrument.h"

using namespace platform;

void BaseMusicState::OnEnterState() {
    BaseHouseState::OnEnterState();
    instrument = dynamic_cast<TGenericInstrument*>(tObject.Get());
    started = false;
}

// ---- Who gets the instrument.

PlayerStateManager* BaseMusicState::OtherUser() const {
    PlayerStateManager* const first = Loader::IsInHouse() ? instrument->NextUser().Get() : nullptr;
    return first == &manager ? nullptr : first;
}

bool BaseMusicState::IsAutomatic(const PlayerStateManager& character) {
    return NameOf(character.currentStateEnum).find("Auto") != std::string_view::npos;
}

bool BaseMusicState::GivesWayToAutomatic() {
    if (!IsAutomatic(*OtherUser())) return false;
    if (manager.IsMainPlayer() && manager.currentOrder == EOrderActions::OA_CreateVideo)
        manager.PauseCurrentAction();
    else
        manager.CancelCurrentAction();
    manager.ChangeState(EPlayerStates::PS_Idle);
    return true;
}

void BaseMusicState::TakeInstrument() {
    instrument->AddToUseQueue(&manager);
    instrument->isBeingUsed = true;
}

void BaseMusicState::GiveBackInstrument() {
    if (!instrument) return;
    instrument->RemoveFromQueue(&manager);
    if (Loader::IsInHouse())
        Engine::Get()->objectsLoader->ReturnAndSetFreeMusicSeat(&manager, instrument->assignedPlaySeat);
}

// ---- Playing.

void BaseMusicState::StartAnimation(const SceneObject* spot) {
    if (spot) {
        manager.GetObject().SetPosition(spot->GetPosition());
        manager.GetObject().SetTurn(spot->GetTurn());
    }
    manager.AnimatorSetInteger("Instrument", int(instrument->instrument));
    manager.AnimatorSetBool("InHome", Loader::IsInHouse());
    manager.AnimatorResetTrigger("boost");
    manager.AnimatorSetTrigger("play_music");
    instrument->StartAnimation(&manager);
    started = true;
}

void BaseMusicState::StopAnimation() {
    if (std::exchange(showsWebcam_, false)) Game::instance->cameras->SetMainCamera();
    if (const Ref<TCroma> croma = std::exchange(croma_, nullptr)) croma->StopAnimation();
    manager.AnimatorResetTrigger("boost");
    if (!instrument || !started) return;
    instrument->StopAnimation(&manager);
    PlaySoundInstrument::StopInstrument(manager.soundManager.Get(), instrument->instrument);
    if (std::exchange(hushesMusic_, false)) SoundManager::playMusic();
}

void BaseMusicState::HoldPosition(const SceneObject* spot) {
    if (!spot) return;
    const vec3 here = manager.GetObject().GetPosition();
    const vec3 wanted(spot->GetPosition().x, here.y, spot->GetPosition().z);
    if (glm::distance(here, wanted) > .05f)
        manager.GetObject().SetPosition(glm::mix(here, wanted, std::min(1.f, Time::Delta() * 10)));
}

bool BaseMusicState::IsPickingUp() const {
    const Animator& body = *manager.root_animator_player();
    return body.IsInTransition() || body.GetState().IsTagged("play_music");
}

// The house's own music would be in another key.
void BaseMusicState::PlaySound() {
    hushesMusic_ = manager.IsMainPlayer() && Loader::IsInHouse();
    if (hushesMusic_) SoundManager::stopMusic();
    PlaySoundInstrument::PlayInstrument(manager.soundManager.Get(), instrument->instrument);
}

void BaseMusicState::UnfoldCroma() {
    const Engine::Video video = Engine::Get()->GetCurrentWorkingVideo(manager.vidstarID);
    if (!video || video->data->Croma <= 0) return;
    for (const Ref<TObject>& thing : Game::instance->tObjects)
        if (auto* croma = dynamic_cast<TCroma*>(thing.Get())) croma_ = croma;
    if (croma_) croma_->StartAnimation();
}

void BaseMusicState::ShowWebcam() {
    if (showsWebcam_ || !instrument->cameraWebRT || manager.vidstar->action() != VidstarAction::Recording)
        return;
    Game::instance->cameras->SetCamera(instrument->cameraWebRT->GetObject().GetComponent<Camera>());
    showsWebcam_ = true;
    if (const Engine::Video video = Engine::Get()->GetCurrentWorkingVideo(manager.vidstarID); video && croma_)
        croma_->ShowScenery(int(video->data->Croma));
}

void BaseMusicState::MoveOn() {
    if (manager.currentAI) manager.currentAI->forceMove = true;
}
