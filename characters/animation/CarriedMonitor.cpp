#include "characters/animation/CarriedMonitor.h"

#include "characters/animation/ChangesHands.h"
#include "characters/animation/Props.h"
#include "characters/avatar/BipedBones.h"
#include "characters/machine/PlayerStateManager.h"
#include "platform/core/Time.h"
#include "platform/core/Tween.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"

using namespace platform;

COMPONENT(CarriedMonitor)

void CarriedMonitor::PickUp(PlayerStateManager& carrier, const SceneObject& monitor) {
    const BipedBones* bones = carrier.GetBipedbones();
    if (!bones) return;
    CarriedMonitor& held = Props::PutCopy(monitor, *bones->handBoneL).AddComponent<CarriedMonitor>();
    held.carrier_ = carrier.GetObject();
    held.from_.pos = monitor.GetPosition(), held.from_.rot = monitor.GetTurn();
    held.taken_ = monitor.IsActive() ? 0 : 1;
    held.LateUpdate();
    carrier.AnimatorSetBool("carriesMonitor", true);
}

void CarriedMonitor::PutDown(PlayerStateManager& carrier, SceneObject* monitor) {
    if (CarriedMonitor* held = carrier.GetObject().FindComponent<CarriedMonitor>()) {
        if (monitor) {
            const TransformCopy place(*monitor);
            monitor->SetPosition(held->GetObject().GetPosition());
            monitor->SetTurn(held->GetObject().GetTurn());
            ChangesHands::Softly({*monitor}, [&] { place.Assign(*monitor); });
        }
        held->GetObject().Destroy();
    }
    carrier.AnimatorSetBool("carriesMonitor", false);
}

void CarriedMonitor::LateUpdate() {
    constexpr float ahead = .1f,  // metres in front of the hand, because old monitors are deep
        seconds = .35f;           // how long it takes to lift the monitor into the arms
    if (!carrier_) return;
    taken_ = std::min(taken_ + Time::Delta() / seconds, 1.f);
    const float part = Eased(Ease::InOutQuad, taken_);
    const vec3 inArms = GetObject().GetParent()->GetPosition() + ahead * carrier_->GetForward();
    GetObject().SetPosition(glm::mix(from_.pos, inArms, part));
    GetObject().SetTurn(glm::slerp(from_.rot, carrier_->GetTurn() * TurnFromDegrees({0, 180, 0}), part));
}
