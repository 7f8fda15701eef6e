#include "characters/states/house/PlayerStandThink.h"

#include "characters/avatar/BipedBones.h"
#include "characters/machine/PlayerStateManager.h"
#include "platform/scene/SceneObject.h"
#include "simulation/engine/Game.h"
#include "simulation/vidstar/VidstarController.h"
#include "world/furnishing/ItemsAssigner.h"

using namespace platform;

namespace {

Ref<SceneObject> Take(std::string_view name, const Ref<SceneObject>& bone, vec3 position, vec3 degrees) {
    const Ref<ItemsAssigner>& props = Game::instance->itemsAssigner;
    const Ref<SceneObject> prop = props ? props->GetFactoryItem(name) : nullptr;
    if (!prop || !bone) return prop;
    prop->SetActive(true);
    prop->SetParent(*bone, false);
    prop->SetLocalPosition(position);
    prop->SetLocalDegrees(degrees);
    prop->SetLocalScale(1);
    return prop;
}

}  // namespace

void PlayerStandThink::OnEnterState() {
    BasePlayerState::OnEnterState();
    manager.AnimatorSetTrigger("stand_think");
    const BipedBones* bones = manager.GetBipedbones();
    if (!bones) return;
    goLlibreta_ = Take("llibreta", bones->handBoneL, {-.044f, .025f, -.041f}, {346.544f, 333.247f, 276.69f});
    goBoli_ = Take("boli", bones->handBoneR, {-.0392f, -.0486f, .0773f}, {33.684f, 19.482f, 11.1f});
}

void PlayerStandThink::OnUpdate() {
    BasePlayerState::OnUpdate();
    if (manager.currentAction != EPlayerActions::PA_StandThink)
        return manager.ChangeState(EPlayerStates::PS_Idle);
    if (IsBodyAtRest("think_idle") && manager.vidstar &&
        manager.vidstar->nextAction == VidstarAction::Thinking)
        manager.vidstar->JumpState(VidstarAction::Thinking, manager);
}

void PlayerStandThink::OnExitState() {
    for (Ref<SceneObject>* prop : {&goLlibreta_, &goBoli_})
        if (*prop) Game::instance->itemsAssigner->DisposeFactoyItem(std::exchange(*prop, nullptr));
}
