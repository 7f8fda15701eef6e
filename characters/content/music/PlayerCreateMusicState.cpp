#include "characters/content/music/PlayerCreateMusicState.h"

#include "characters/avatar/BipedBones.h"
#include "characters/machine/PlayerStateManager.h"
#include "characters/machine/StateTable.h"
#include "simulation/engine/Game.h"
#include "simulation/vidstar/VidstarAction.h"
#include "world/furnishing/ItemsAssigner.h"
#include "world/objects/work/PieceHolder.h"

STATE(PlayerCreateMusicState, PS_CreateMusic)

static Node TakeProp(std::string_view name, const Node& hand) {
    const Node prop = Game::instance->itemsAssigner->GetFactoryItem(name);
    if (prop && hand) PieceHolder::SetUp(*prop, *hand);
    return prop;
}

void PlayerCreateMusicState::OnEnterState() {
    BaseHouseState::OnEnterState();
    manager.AnimatorSetTrigger("stand_think");
    goLlibreta = TakeProp("llibreta", manager.GetBipedbones()->handBoneL);
    goBoli = TakeProp("boli", manager.GetBipedbones()->handBoneR);
}

void PlayerCreateMusicState::OnUpdate() {
    if (manager.currentAction != EPlayerActions::PA_CreateMusic)
        return manager.ChangeState(EPlayerStates::PS_Idle);
    if (IsBodyAtRest("think_idle")) Commit(VidstarAction::CreateMusic);
}

void PlayerCreateMusicState::OnExitState() {
    BaseHouseState::OnExitState();
    for (Node* prop : {&goLlibreta, &goBoli})
        if (*prop) Game::instance->itemsAssigner->DisposeFactoyItem(std::exchange(*prop, nullptr));
}
