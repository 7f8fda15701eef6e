#include "characters/content/music/PlayerPlayMusicAutoState.h"

#include "characters/content/video/AutoRecording.h"
#include "characters/content/video/VideoOrder.h"
#include "characters/machine/PlayerStateManager.h"
#include "characters/machine/StateTable.h"
#include "minigames/concert/AudioCore2.h"
#include "platform/core/Random.h"
#include "platform/core/Time.h"
#include "services/interface/Ui.h"
#include "simulation/engine/Engine.h"
#include "simulation/video/makers/VideoMaker.h"
#include "world/objects/work/TGenericInstrument.h"

STATE(PlayerPlayMusicAutoState, PS_PlayMusicAuto)

void PlayerPlayMusicAutoState::OnEnterState() {
    BaseMusicState::OnEnterState();
    if (!instrument) return;
    if (PlayerStateManager* const other = OtherUser()) {
        if (manager.isFriend || other->IsMainPlayer() || IsAuto(other->currentStateEnum))
            return VideoOrder::GiveWay(manager, manager.IsMainPlayer());
        other->CancelCurrentAction();
        other->ChangeState(EPlayerStates::PS_Idle);  // puts the instrument down at once
    }
    TakeInstrument();
}

void PlayerPlayMusicAutoState::OnUpdate() {
    if (instrument && OtherUser()) manager.EndAction(EPlayerActions::PA_PlayMusicAuto);
    if (!KeepsPlaying(EPlayerActions::PA_PlayMusicAuto)) return;
    if (started) {
        HoldPosition(GetSpot());
        constexpr float perSecond = .06f;  // how often the musician shows off
        if (platform::Random::Looks().Value() < perSecond * platform::Time::Delta())
            manager.AnimatorSetTrigger("boost");
        return AutoRecording::Update(manager);
    }
    if (!CameOnFoot() || !GetSpot() || !Fetch(*GetSpot())) return;
    StartAnimation();
    PlaySound();
    UnfoldCroma();
}

void PlayerPlayMusicAutoState::OnExitState() {
    BaseMusicState::OnExitState();
    // If a screen is open, don't stop the music, because the player may be listening to a song there.
    if (const auto& songs = Engine::Get()->audioCore; songs && !Ui::IsThereScreenVisible())
        songs->StopMusic(false);
    StopAnimation();
    GiveBackInstrument();
    MoveOn();
}
