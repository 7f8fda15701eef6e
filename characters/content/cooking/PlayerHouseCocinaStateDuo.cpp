#include "characters/content/cooking/PlayerHouseCocinaStateDuo.h"

#include "characters/content/video/VideoOrder.h"
#include "characters/machine/StateTable.h"
#include "platform/core/Log.h"
#include "platform/scene/SceneObject.h"
#include "world/objects/work/TChefDesk.h"

STATE(PlayerHouseCocinaStateDuo, PS_HouseCocinaDuo)

PlayerHouseCocinaStateDuo::PlayerHouseCocinaStateDuo(PlayerStateManager& manager)
    : BaseDuoState(manager, {EPlayerStates::PS_HouseCocinaDuo, EPlayerActions::PA_HouseCocinaDuo,
                             "house_cocina", "house_cocina"}) {}

platform::SceneObject* PlayerHouseCocinaStateDuo::GetOwnSpot() const {
    const auto* const desk = dynamic_cast<const TChefDesk*>(tObject.Get());
    return !desk ? nullptr : (IAmActive ? desk->trStart : desk->trDuoPassive).Get();
}

bool PlayerHouseCocinaStateDuo::MayUse() {
    if (!IAmActive) return true;
    const CocinaStateData& plan = manager.currentOrderQueue->cocinaStatedata;
    if (plan.myCocinaStartAction && plan.util1 && plan.ingrediente) return place_.Take(plan, false);
    platform::LogError("PlayerHouseCocinaStateDuo has no place, tool or ingredient");
    VideoOrder::GiveUpVideo(manager);
    return false;
}

void PlayerHouseCocinaStateDuo::OnBegin() {
    manager.AnimatorResetTrigger("house_cocina_exit");
    if (!IAmActive) {
        manager.AnimatorSetInteger("house_cocina_utensilio", -1);
        manager.AnimatorSetTrigger("house_cocina_friend");
        return;
    }
    cooks_ = true;
    show_.Begin(manager.currentOrderQueue->cocinaStatedata);
    manager.AnimatorSetTrigger("house_cocina_duo");
}

void PlayerHouseCocinaStateDuo::KeepPlace() {
    BaseDuoState::KeepPlace();
    if (cooks_) show_.Update();
}

void PlayerHouseCocinaStateDuo::OnExitState() {
    if (std::exchange(cooks_, false)) show_.Finish();
    place_.Leave();
    manager.AnimatorSetTrigger("house_cocina_exit");
    BaseDuoState::OnExitState();
}
