#include "characters/states/social/PlayerAskCollaborationState.h"

#include "characters/machine/PlayerStateManager.h"
#include "characters/machine/StateTable.h"
#include "data/tables/Friend_data.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/Collaborators.h"
#include "simulation/people/FriendData.h"

STATE(PlayerAskCollaborationState, PS_AskCollaboration)

PlayerAskCollaborationState::PlayerAskCollaborationState(PlayerStateManager& manager)
    : BasePlayerInteractionState(
          manager, {EPlayerStates::PS_AskCollaboration, EPlayerActions::PA_AskCollaboration_Interaction,
                    EFriendActions::AskColaboration, "ask_col_yes_active", "ask_col_yes_passive",
                    "ask_col_active_no", "ask_col_passive_no", "askcol"}) {}

void PlayerAskCollaborationState::OnUpdate() {
    BasePlayerInteractionState::OnUpdate();
    DAO::Friend_data* relation = success ? GetRelationAt(0) : nullptr;
    if (!relation || relation->Relation != std::int64_t(EFriendRelation::Friend) ||
        !Engine::Get()->collaborators->CanHireMorecollaborators())  // the team may be full meanwhile
        return;
    Engine::Get()->collaborators->NewContract(targetPlayer->vidstarID,
                                              targetPlayer->pendingCollaboratorDuration,
                                              targetPlayer->pendingCollaboratorSalary);
    FriendData::IncreaseRelation(*relation, false);
}
