#include "characters/animation/CarriedMonitor.h"

#include "characters/animation/Props.h"
#include "characters/avatar/BipedBones.h"
#include "characters/machine/PlayerStateManager.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"

using namespace platform;

COMPONENT(CarriedMonitor)

void CarriedMonitor::PickUp(PlayerStateManager& carrier, const SceneObject& monitor) {
    const BipedBones* bones = carrier.GetBipedbones();
    if (!bones) return;
    Props::PutCopy(monitor, *bones->handBoneL).AddComponent<CarriedMonitor>().carrier_ = carrier.GetObject();
    carrier.AnimatorSetBool("carriesMonitor", true);
}

void CarriedMonitor::PutDown(PlayerStateManager& carrier) {
    if (CarriedMonitor* held = carrier.GetObject().FindComponent<CarriedMonitor>())
        held->GetObject().Destroy();
    carrier.AnimatorSetBool("carriesMonitor", false);
}

void CarriedMonitor::LateUpdate() {
    constexpr float ahead = .1f;  // metres from the hand: old ones are deep
    if (!carrier_) return;
    GetObject().SetTurn(carrier_->GetTurn());
    GetObject().SetPosition(GetObject().GetParent()->GetPosition() + ahead * carrier_->GetForward());
}
