#include "characters/states/social/PlayerAskDateState.h"

#include "characters/machine/PlayerStateManager.h"
#include "characters/machine/StateTable.h"
#include "services/interface/Bubble.h"
#include "simulation/engine/Engine.h"
#include "simulation/people/EFriendRelation.h"
#include "simulation/stories/LifeObjectivesDAO.h"

STATE(PlayerAskDateState, PS_AskDate)

PlayerAskDateState::PlayerAskDateState(PlayerStateManager& manager)
    : BasePlayerInteractionState(manager, {EPlayerStates::PS_AskDate,
                                           EPlayerActions::PA_AskDate_Interaction,
                                           EFriendActions::AskDate,
                                           "ask_date_yes_active",
                                           "ask_date_yes_passive",
                                           "ask_date_no_active",
                                           "ask_date_no_passive",
                                           "askdate",
                                           {0.8f, Bubble::SPRITE_HEART, Bubble::SPRITE_HAPPY,
                                            Bubble::SPRITE_HEART_BREAK, Bubble::SPRITE_WHISTLE}}) {}

void PlayerAskDateState::OnUpdate() {
    BasePlayerInteractionState::OnUpdate();
    // Count a date only now, because after the yes the player can still call it off, and ask again.
    if (RiseFrom(EFriendRelation::Friend))
        Engine::Get()->lifeObjectives->CheckObjective("_mission_personality_romantic");
}

void PlayerAskDateState::OnAccepted() {
    PlayerStateManager::OnEvent_AskedDate(targetPlayer->vidstarID);
}
