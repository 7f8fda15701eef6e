// What comes out of a talk beside words: a present, an invitation, a commission.
#pragma once

class PlayerStateManager;

namespace TalkOffers {

void prepareGift(PlayerStateManager& giver);
bool InviteToTheBoat(PlayerStateManager& star);  // false: not this star, not here, or not yet
void EnterStateNPCEventStory(PlayerStateManager& player, PlayerStateManager& client);

}  // namespace TalkOffers
