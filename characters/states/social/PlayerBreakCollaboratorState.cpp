#include "characters/states/social/PlayerBreakCollaboratorState.h"

#include "characters/machine/PlayerStateManager.h"
#include "characters/machine/StateTable.h"
#include "data/tables/Friend_data.h"
#include "services/online/Logros.h"
#include "simulation/people/FriendData.h"

STATE(PlayerBreakCollaboratorState, PS_BreakPartner)

PlayerBreakCollaboratorState::PlayerBreakCollaboratorState(PlayerStateManager& manager)
    : BasePlayerInteractionState(manager, {EPlayerStates::PS_BreakPartner,
                                           EPlayerActions::PA_BreakPartner_Interaction,
                                           EFriendActions::StopColaboration,
                                           "break_collaborator_active",
                                           "break_collaborator_passive",
                                           {},
                                           {},
                                           "breakcollaborator"}) {}

void PlayerBreakCollaboratorState::OnUpdate() {
    BasePlayerInteractionState::OnUpdate();
    DAO::Friend_data* relation = isOver_ ? nullptr : GetRelationAt(.8f);
    if (!relation) return;
    isOver_ = true;
    // If the player fired this person on the contract's page, the relation has already ended there.
    if (relation->Relation == std::int64_t(EFriendRelation::Colaborator))
        FriendData::DecreaseRelation(*relation);
    Logros::Unlock(LogroID::ACH_DESPEDIDO);
}
