#include "characters/states/social/PlayerGiftRelationState.h"

#include "characters/machine/PlayerStateManager.h"
#include "characters/machine/StateTable.h"
#include "services/interface/Bubble.h"
#include "simulation/engine/Engine.h"

STATE(PlayerGiftRelationState, PS_Gift)

PlayerGiftRelationState::PlayerGiftRelationState(PlayerStateManager& manager)
    : BasePlayerInteractionState(manager, {EPlayerStates::PS_Gift,
                                           EPlayerActions::PA_Gift_Interaction,
                                           EFriendActions::Gift,
                                           "gift_yes_active",
                                           "gift_yes_passive",
                                           "gift_no_active",
                                           "gift_no_passive",
                                           "gift",
                                           {0.7f, Bubble::SPRITE_HAPPY, Bubble::SPRITE_SHAME,
                                            Bubble::SPRITE_SAD, Bubble::SPRITE_WHISTLE, false, 3}}) {}

// The flowers are paid for only now, because the other person may leave before the star is there.
bool PlayerGiftRelationState::MayBegin() {
    const PlayerStateManager::Order order = manager.currentOrderQueue;
    if (!order || order->isPaid) return true;
    order->isPaid = Engine::Get()->SpendMoney(PlayerStateManager::giftPrice);
    if (!order->isPaid) manager.BeginAnew();  // says that the money is gone by now, and ends the order
    return order->isPaid;
}
