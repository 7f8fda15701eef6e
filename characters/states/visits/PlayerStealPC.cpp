#include "characters/states/visits/PlayerStealPC.h"

#include "characters/machine/StateTable.h"
#include "platform/scene/SceneObject.h"
#include "services/online/Logros.h"
#include "world/objects/FindThing.h"
#include "world/objects/computer/TMonitor.h"

STATE(PlayerStealPC, PS_StealPC)

PlayerStealPC::PlayerStealPC(PlayerStateManager& manager)
    : BaseMonitorErrand(manager, "take_monitor", "takeMonitor") {}

TMonitor* PlayerStealPC::FindMonitor() const {
    return FindThing<TMonitor>([this](TMonitor& one) {
        return one.GetObject().IsActive() && (!tObject || one.GetGroup() == tObject->GetGroup());
    });
}

void PlayerStealPC::OnExitState() {
    BaseMonitorErrand::OnExitState();
    Logros::Unlock(LogroID::ACH_PC_MAMA);
}
