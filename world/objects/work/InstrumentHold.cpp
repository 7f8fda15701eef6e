#include "world/objects/work/InstrumentHold.h"

#include "platform/animation/Skeleton.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"

using namespace platform;

COMPONENT(InstrumentHold, piece, joint)

void InstrumentHold::Apply(SceneObject& instrument, SceneObject& player) const {
    const SceneObject& place = GetObject();
    if (piece.empty()) {
        instrument.SetPosition(player.ToWorld(place.GetLocalPosition()));
        instrument.SetTurn(player.GetTurn() * place.GetLocalTurn());
        instrument.SetLocalScale(place.GetLocalScale());
        return;
    }
    SceneObject* held = player.Find(piece);
    Skeleton* skeleton = player.FindComponent<Skeleton>();
    if (!held || !skeleton) return;
    held->SetParent(skeleton->Joint(joint), false);
    held->SetLocalPosition(place.GetLocalPosition());
    held->SetLocalTurn(place.GetLocalTurn());
    held->SetLocalScale(place.GetLocalScale());
}
