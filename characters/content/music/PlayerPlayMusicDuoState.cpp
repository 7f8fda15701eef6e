#include "characters/content/music/PlayerPlayMusicDuoState.h"

#include "characters/content/video/VideoOrder.h"
#include "characters/machine/PlayerStateManager.h"
#include "characters/machine/StateTable.h"
#include "data/tables/Instrument_data.h"
#include "platform/render/Renderer.h"
#include "platform/scene/SceneObject.h"
#include "simulation/engine/Engine.h"
#include "simulation/shops/music/InstrumentDAO.h"
#include "simulation/vidstar/VidstarAction.h"
#include "world/furnishing/ObjectsLoader.h"
#include "world/furnishing/Placing.h"
#include "world/objects/work/TGenericInstrument.h"

using namespace platform;

STATE(PlayerPlayMusicDuoState, PS_PlayMusicDuo)

static constexpr auto playsDuet = EPlayerActions::PA_PlayMusicDuo;

void PlayerPlayMusicDuoState::OnEnterState() {
    BaseMusicState::OnEnterState();
    original_ = nullptr;
    isInSeat_ = false;
    leads_ = manager.playerIsActive;
    partner_ = manager.targetPlayer;
    if (!leads_ || !instrument) return;
    PlayerStateManager* const other = OtherUser();
    if (manager.IsMainPlayer() && other && other->currentObject == tObject) {
        if (GivesWayToAutomatic()) return;
        other->CancelCurrentAction();
        other->ChangeState(EPlayerStates::PS_Idle);  // puts the instrument down at once
    }
    TakeInstrument();
}

void PlayerPlayMusicDuoState::DoItWithMe() {
    if (!manager.currentOrderQueue) return;
    const Ref<TObject> second = manager.currentOrderQueue->targetObjectExtra;
    partner_->JoinIn(manager, second, EPlayerStates::PS_PlayMusicDuo, playsDuet);
    Engine::Get()->objectsLoader->SetPassiveInstrumentCameraPosition(
        dynamic_cast<TGenericInstrument*>(second.Get()));
}

// The leader also waits until the partner is at their seat.
bool PlayerPlayMusicDuoState::AreReady() const {
    if (!ReadyToStartDuo()) return false;
    const auto* other = leads_ ? dynamic_cast<const PlayerPlayMusicDuoState*>(partner_->currentState) : this;
    return other && (other->started || other->isInSeat_);
}

void PlayerPlayMusicDuoState::OnUpdate() {
    if (hidden_ && hidden_->isBeingUsed) ShowOriginal();
    // If the partner has gone home meanwhile, the order begins again, because it then tells the player so.
    if (leads_ && !started && partner_ && !partner_->IsActive()) manager.EndAction(playsDuet);
    if (manager.currentAction != playsDuet) {
        if (BringBack()) manager.ChangeState(EPlayerStates::PS_Idle);
        return;
    }
    const SceneObject* const spot =
        !instrument ? nullptr : (leads_ ? instrument->trStart : instrument->trDuoPassive).Get();
    if (!spot || (leads_ && !partner_)) return manager.CancelCurrentAction();
    if (started) {
        HoldPosition(spot);
        if (!leads_ || IsPickingUp()) return;
        Commit(VidstarAction::Recording);
        if (manager.IsMainPlayer()) ShowWebcam();
        return;
    }
    if (leads_ && partner_->currentAction != playsDuet) DoItWithMe();
    isInSeat_ = isInSeat_ || Fetch(*spot);
    if (isInSeat_ && AreReady()) Begin();
}

void PlayerPlayMusicDuoState::Begin() {
    StartAnimation();
    if (leads_ && manager.IsMainPlayer()) UnfoldCroma();
}

void PlayerPlayMusicDuoState::PassInstrument() {
    if (!leads_ && !original_) TakeCopy();
    BaseMusicState::PassInstrument();
}

static void SetVisible(const TGenericInstrument& instrument, bool isVisible) {
    for (Renderer* renderer : instrument.GetObject().FindComponents<Renderer>())
        renderer->SetEnabled(isVisible);
}

// The partner plays a copy of the instrument. The original is hidden until somebody else plays it.
void PlayerPlayMusicDuoState::TakeCopy() {
    ObjectsLoader& rooms = *Engine::Get()->objectsLoader;
    rooms.InitializePassiveSeat(*InstrumentDAO::GetInstrument(std::int64_t(instrument->instrument)));
    const Node object = rooms.CreateInstrument(instrument->instrument);
    Placing::PutByOffset(*object, *instrument->GetPlace());
    TGenericInstrument& copy = object->NeedComponent<TGenericInstrument>();
    original_ = instrument;
    if (!instrument->isBeingUsed) SetVisible(*(hidden_ = instrument), false);
    copy.trStart = instrument->trStart;
    copy.trDuoPassive = instrument->trDuoPassive;
    copy.isCopy = true;
    instrument = &copy;
    TakeInstrument();
}

void PlayerPlayMusicDuoState::ShowOriginal() {
    if (const auto instrument = std::exchange(hidden_, nullptr)) SetVisible(*instrument, true);
}

void PlayerPlayMusicDuoState::OnExitState() {
    BaseMusicState::OnExitState();
    StopAnimation();
    if (!leads_) {
        Engine::Get()->objectsLoader->HidePassiveSeat();
        if (instrument && instrument->isCopy) instrument->GetObject().Destroy();
        ShowOriginal();
        return;
    }
    GiveBackInstrument();
    if (manager.IsMainPlayer()) VideoOrder::CloseCards();
    if (partner_) partner_->EndAction(playsDuet);
}
