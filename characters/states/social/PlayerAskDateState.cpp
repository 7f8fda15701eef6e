#include "characters/states/social/PlayerAskDateState.h"

#include "characters/machine/PlayerStateManager.h"
#include "characters/people/relations/EFriendRelation.h"
#include "simulation/engine/Engine.h"
#include "simulation/stories/LifeObjectivesDAO.h"
#include "ui/hud/people/UIBubble.h"

PlayerAskDateState::PlayerAskDateState(PlayerStateManager& manager)
    : BasePlayerInteractionState(manager, {EPlayerStates::PS_AskDate,
                                           EPlayerActions::PA_AskDate_Interaction,
                                           EFriendActions::AskDate,
                                           "ask_date_yes_active",
                                           "ask_date_yes_passive",
                                           "ask_date_no_active",
                                           "ask_date_no_passive",
                                           "askdate",
                                           {0.8f, UIBubble::SPRITE_HEART, UIBubble::SPRITE_HAPPY,
                                            UIBubble::SPRITE_HEART_BREAK, UIBubble::SPRITE_WHISTLE}}) {}

void PlayerAskDateState::OnUpdate() {
    BasePlayerInteractionState::OnUpdate();
    RiseFrom(EFriendRelation::Friend, .95f);
}

void PlayerAskDateState::OnAccepted() {
    Engine::Get()->lifeObjectives->CheckObjective("_mission_personality_romantic");
    PlayerStateManager::OnEvent_AskedDate(targetPlayer->vidstarID);
}
