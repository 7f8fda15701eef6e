#include "characters/content/music/PlayerPlayMusicState.h"

#include "characters/content/video/VideoOrder.h"
#include "characters/machine/PlayerStateManager.h"
#include "characters/machine/StateTable.h"
#include "data/tables/Video.h"
#include "services/startup/Loader.h"
#include "simulation/engine/Engine.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/vidstar/VidstarAction.h"
#include "world/objects/work/TGenericInstrument.h"

STATE(PlayerPlayMusicState, PS_PlayMusic)

void PlayerPlayMusicState::OnEnterState() {
    BaseMusicState::OnEnterState();
    if (instrument && !GivesWay()) TakeInstrument();
}

bool PlayerPlayMusicState::GivesWay() {
    PlayerStateManager* const other = OtherUser();
    if (!other || other->currentObject != tObject) return false;
    if (manager.isFriend) {
        manager.CancelCurrentAction();
        return true;
    }
    if (GivesWayToAutomatic()) return true;
    if (manager.isCollaborator) {
        manager.EndAction();
        manager.ChangeState(EPlayerStates::PS_Idle);
        return true;
    }
    other->CancelCurrentAction();
    other->ChangeState(EPlayerStates::PS_Idle);  // puts the instrument down at once
    return false;
}

void PlayerPlayMusicState::Begin() {
    StartAnimation();
    const Engine::Video video = Engine::Get()->GetCurrentWorkingVideo(manager.vidstarID);
    if (video && video->data->Automatic != 1)
        UnfoldCroma();  // no sound yet: the song plays while the player chooses cards
    else if (Loader::IsInHouse())
        PlaySound();
}

void PlayerPlayMusicState::OnUpdate() {
    if (!instrument) {
        GoesOn(EPlayerActions::PA_PlayMusic);
        return;
    }
    const bool plays = manager.currentAction == EPlayerActions::PA_PlayMusic;
    if (plays && !started) {
        if (CameOnFoot() && GetSpot() && Fetch(*GetSpot())) Begin();
        return;
    }
    if (!plays) {
        const bool isOver =
            Loader::IsInHouse() ? BringBack() : manager.currentAction == EPlayerActions::PA_EndConcertPlayer;
        if (isOver) manager.ChangeState(EPlayerStates::PS_Idle);
        return;
    }
    HoldPosition(GetSpot());
    if (!manager.isFriend && !IsPickingUp()) {
        if (Engine::Get()->GetCurrentWorkingVideo(manager.vidstarID)) ShowWebcam();
        Commit(VidstarAction::Recording);
    }
}

void PlayerPlayMusicState::OnExitState() {
    BaseMusicState::OnExitState();
    StopAnimation();
    GiveBackInstrument();
    VideoOrder::CloseArcadeGame(manager);
    if (Loader::IsInHouse()) MoveOn();
}
