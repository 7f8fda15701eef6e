#include "characters/states/social/PlayerBreakRelationState.h"

#include "characters/people/relations/FriendData.h"
#include "data/tables/Friend_data.h"
#include "ui/hud/people/UIBubble.h"

PlayerBreakRelationState::PlayerBreakRelationState(PlayerStateManager& manager)
    : BasePlayerInteractionState(manager, {EPlayerStates::PS_BreakRelation,
                                           EPlayerActions::PA_BreakRelation_Interaction,
                                           EFriendActions::StopRelation,
                                           "break_relation_active",
                                           "break_relation_passive",
                                           {},
                                           {},
                                           "break",
                                           {0.4f, UIBubble::SPRITE_WHISTLE, UIBubble::SPRITE_HEART,
                                            UIBubble::SPRITE_HEART_BREAK, UIBubble::SPRITE_WHISTLE}}) {}

void PlayerBreakRelationState::OnEnterState() {
    isOver_ = false;
    BasePlayerInteractionState::OnEnterState();
}

void PlayerBreakRelationState::OnUpdate() {
    BasePlayerInteractionState::OnUpdate();
    DAO::Friend_data* relation = isOver_ ? nullptr : GetRelationAt(0);
    if (!relation || relation->Relation == std::int64_t(EFriendRelation::Friend)) return;
    isOver_ = true;
    FriendData::DecreaseRelation(*relation);
}
