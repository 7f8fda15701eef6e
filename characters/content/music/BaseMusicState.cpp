#include "characters/content/music/BaseMusicState.h"

#include "characters/camera/CameraWebCamRealtimeRT.h"
#include "characters/content/video/VideoOrder.h"
#include "characters/machine/PlayerStateManager.h"
#include "characters/people/behaviours/AI_Base.h"
#include "data/tables/Video.h"
#include "platform/animation/Animator.h"
#include "platform/core/Time.h"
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
#include "world/furnishing/rooms/MusicSeats.h"
#include "world/objects/computer/TCroma.h"
#include "world/objects/work/TGenericInstrument.h"

using namespace platform;

void BaseMusicState::OnEnterState() {
    BaseHouseState::OnEnterState();
    instrument = dynamic_cast<TGenericInstrument*>(tObject.Get());
    started = hasInstrument_ = bringsBack_ = false;
    step_ = Step::Comes;
}

// ---- Who gets the instrument.

PlayerStateManager* BaseMusicState::OtherUser() const {
    PlayerStateManager* const first = Loader::IsInHouse() ? instrument->NextUser().Get() : nullptr;
    return first == &manager ? nullptr : first;
}

bool BaseMusicState::GivesWayToAutomatic() {
    if (!IsAuto(OtherUser()->currentStateEnum)) return false;
    VideoOrder::GiveWay(manager, manager.IsMainPlayer());
    return true;
}

void BaseMusicState::TakeInstrument() {
    instrument->AddToUseQueue(&manager);
    instrument->isBeingUsed = true;
    if (!Loader::IsInHouse() || instrument->isCopy) return;
    // Somebody else may have set out for it, too, and had it placed at another seat.
    if (const auto seat = Engine::Get()->objectsLoader->GetFreeMusicSeat(&manager, instrument))
        instrument->PlaceAt(seat);
}

void BaseMusicState::GiveBackInstrument() {
    if (!instrument) return;
    instrument->RemoveFromQueue(&manager);
    if (Loader::IsInHouse())
        Engine::Get()->objectsLoader->ReturnAndSetFreeMusicSeat(&manager, instrument->assignedPlaySeat);
}

// ---- Fetching the instrument, and bringing it back.

void BaseMusicState::PassInstrument() {
    if (!instrument || hasInstrument_ == !bringsBack_) return;
    hasInstrument_ = !hasInstrument_;
    manager.AnimatorSetBool("carriesInstrument", hasInstrument_);
    if (hasInstrument_)
        instrument->StartAnimation(&manager);
    else
        instrument->StopAnimation(&manager);
}

// Makes the person take the instrument, or put it back. Returns true when that is done.
bool BaseMusicState::Reach() {
    constexpr float tooLong = 3;  // seconds; then the movement was interrupted, so pass the instrument anyway
    if (step_ == Step::Comes) {
        const vec3 way = instrument->FindRest() - manager.GetObject().GetPosition();
        const quat facing = instrument->IsPlayedWhereItStands()
                                ? TurnFromDegrees({0, instrument->FindReach().facing, 0})
                                : TurnTowards(way * vec3(1, 0, 1));
        if (!IsOnFoot() || !RotateUpdate(facing) || !IsBodyAtRest("idle")) return false;
        manager.AnimatorSetInteger("Instrument", int(instrument->instrument));
        manager.AnimatorSetTrigger("reach_for_instrument");
        step_ = Step::Reaches;
        reachedFor_ = 0;
    }
    reachedFor_ += Time::Delta();
    if (reachedFor_ > tooLong) PassInstrument();
    return hasInstrument_ == !bringsBack_ && !IsBodyAtRest("in");
}

bool BaseMusicState::Fetch(const SceneObject& seat) {
    if (!Loader::IsInHouse()) {  // on a stage, the instrument is already at the musician's place
        manager.GetObject().SetPosition(seat.GetPosition());
        manager.GetObject().SetTurn(seat.GetTurn());
        PassInstrument();
        return true;
    }
    if (step_ < Step::Carries) {
        if (!Reach()) return false;
        if (!instrument->IsPlayedWhereItStands()) walk_.Begin(seat.GetPosition());
        step_ = Step::Carries;
    }
    if (step_ == Step::Carries) {
        if (walk_.GoesOn()) return false;
        step_ = Step::Stands;
    }
    HoldPosition(&seat);
    return RotateUpdate(seat.GetTurn());
}

bool BaseMusicState::BringBack() {
    if (!instrument || !Loader::IsInHouse() || (!hasInstrument_ && !bringsBack_)) return true;
    if (!std::exchange(bringsBack_, true)) {
        StopPlaying();
        manager.AnimatorSetBool("carriesInstrument", true);
        manager.AnimatorSetTrigger("idle");
        step_ = Step::Stands;
    }
    if (step_ == Step::Stands) {
        if (!IsBodyAtRest("idle")) return false;
        if (!instrument->IsPlayedWhereItStands()) walk_.Begin(instrument->FindWayTo(manager));
        step_ = Step::Carries;
    }
    if (step_ == Step::Carries) {
        if (walk_.GoesOn()) return false;
        step_ = Step::Comes;
    }
    return Reach();
}

bool BaseMusicState::KeepsPlaying(EPlayerActions action) {
    return (manager.currentAction == action || BringBack()) && GoesOn(action);
}

// ---- Playing.

void BaseMusicState::StartAnimation() {
    manager.AnimatorSetInteger("Instrument", int(instrument->instrument));
    manager.AnimatorSetBool("InHome", Loader::IsInHouse());
    manager.AnimatorSetBool("carriesInstrument", false);
    manager.AnimatorSetBool("playsInstrument", true);
    manager.AnimatorResetTrigger("boost");
    manager.AnimatorSetTrigger("play_music");
    started = true;
}

void BaseMusicState::StopPlaying() {
    webcam_.Hide();
    const bool hidesScenery = std::exchange(showsScenery_, false);
    if (const Ref<TCroma> croma = std::exchange(croma_, nullptr)) {
        if (hidesScenery) croma->HideScenery();
        croma->StopAnimation();
    }
    manager.AnimatorResetTrigger("boost");
    manager.AnimatorSetBool("playsInstrument", false);
    if (!std::exchange(started, false)) return;
    if (instrument)
        PlaySoundInstrument::StopInstrument(manager.soundManager.Get(), instrument->instrument);
    else if (manager.soundManager)
        manager.soundManager->StopAllSounds();  // a better instrument has taken the place of this one
    if (std::exchange(hushesMusic_, false)) SoundManager::playMusic();
}

void BaseMusicState::StopAnimation() {
    StopPlaying();
    manager.AnimatorSetBool("carriesInstrument", false);
    if (instrument && std::exchange(hasInstrument_, false)) instrument->StopAnimation(&manager);
}

void BaseMusicState::HoldPosition(const SceneObject* spot) {
    if (!spot) return;
    const vec3 here = manager.GetObject().GetPosition();
    const vec3 wanted(spot->GetPosition().x, here.y, spot->GetPosition().z);
    if (glm::distance(here, wanted) > .05f) StepTowards(wanted, 10);
}

bool BaseMusicState::IsPickingUp() const {
    return manager.root_animator_player()->IsInTransition();
}

// If the player's Vidstar plays at home, the game's music stops, because it may be in another key.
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
    if (!instrument->cameraWebRT || manager.vidstar->action() != VidstarAction::Recording) return;
    webcam_.Show(manager, instrument->cameraWebRT);
    if (std::exchange(showsScenery_, true)) return;
    if (const Engine::Video video = Engine::Get()->GetCurrentWorkingVideo(manager.vidstarID); video && croma_)
        croma_->ShowScenery(int(video->data->Croma));
}

void BaseMusicState::MoveOn() {
    if (manager.currentAI) manager.currentAI->forceMove = true;
}
