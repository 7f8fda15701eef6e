#include "world/objects/work/HandHold.h"

#include "characters/avatar/BipedBones.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "services/utilities/TransformCopy.h"

using namespace platform;

COMPONENT(HandHold, piece, joint)

void HandHold::ApplyAll(SceneObject& holder, SceneObject& user) {
    for (const HandHold* hold : holder.FindComponents<HandHold>()) hold->Apply(holder, user);
}

const SceneObject* HandHold::FindStand(const SceneObject& holder) {
    for (const HandHold* hold : holder.FindComponents<HandHold>())
        if (hold->piece.empty() && hold->joint.empty()) return &hold->GetObject();
    return nullptr;
}

void HandHold::Apply(SceneObject& holder, SceneObject& user) const {
    const SceneObject& place = GetObject();
    if (piece.empty() && joint.empty()) {
        holder.SetPosition(user.ToWorld(place.GetLocalPosition()));
        holder.SetTurn(user.GetTurn() * place.GetLocalTurn());
        holder.SetLocalScale(place.GetLocalScale());
        return;
    }
    SceneObject* const held = piece.empty() ? &holder : user.Find(piece);
    BipedBones* const bones = user.FindComponent<BipedBones>();
    if (!held || !bones) return;
    held->SetParent(joint.empty() ? user : bones->HoldAt(joint), false);
    TransformCopy(place).Assign(*held);
}
