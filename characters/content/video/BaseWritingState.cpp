#include "characters/content/video/BaseWritingState.h"

#include "characters/avatar/BipedBones.h"
#include "characters/machine/PlayerStateManager.h"
#include "simulation/scene/Game.h"
#include "world/furnishing/ItemsAssigner.h"
#include "world/objects/work/PieceHolder.h"

static Node TakeProp(std::string_view name, const Node& hand) {
    const Node prop = Game::instance->itemsAssigner->GetFactoryItem(name);
    if (prop && hand) PieceHolder::SetUp(*prop, *hand);
    return prop;
}

void BaseWritingState::OnEnterState() {
    BaseHouseState::OnEnterState();
    manager.AnimatorSetTrigger("stand_think");
    goLlibreta = TakeProp("llibreta", manager.GetBipedbones()->handBoneL);
    goBoli = TakeProp("boli", manager.GetBipedbones()->handBoneR);
}

void BaseWritingState::OnUpdate() {
    if (manager.currentAction != action_) return manager.ChangeState(EPlayerStates::PS_Idle);
    if (IsBodyAtRest("think_idle")) Commit(work_);
}

void BaseWritingState::OnExitState() {
    BaseHouseState::OnExitState();
    for (Node* prop : {&goLlibreta, &goBoli})
        if (*prop) Game::instance->itemsAssigner->DisposeFactoyItem(std::exchange(*prop, nullptr));
}
