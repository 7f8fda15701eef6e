#include "characters/states/social/PlayerBreakRelationState.h"

#include "characters/machine/StateTable.h"
#include "data/tables/Friend_data.h"
#include "services/interface/Bubble.h"
#include "simulation/people/FriendData.h"

STATE(PlayerBreakRelationState, PS_BreakRelation)

PlayerBreakRelationState::PlayerBreakRelationState(PlayerStateManager& manager)
    : BasePlayerInteractionState(manager, {EPlayerStates::PS_BreakRelation,
                                           EPlayerActions::PA_BreakRelation_Interaction,
                                           EFriendActions::StopRelation,
                                           "break_relation_active",
                                           "break_relation_passive",
                                           {},
                                           {},
                                           "break",
                                           {0.4f, Bubble::SPRITE_WHISTLE, Bubble::SPRITE_HEART_BREAK,
                                            Bubble::SPRITE_HEART_BREAK, Bubble::SPRITE_WHISTLE}}) {}

void PlayerBreakRelationState::OnUpdate() {
    BasePlayerInteractionState::OnUpdate();
    constexpr float said = .6f;  // the part of the scene after which the relation ends
    DAO::Friend_data* relation = isOver_ ? nullptr : GetRelationAt(said);
    if (!relation || relation->Relation == std::int64_t(EFriendRelation::Friend)) return;
    isOver_ = true;
    FriendData::DecreaseRelation(*relation);
}
