// Two characters do something together: the one who asks and the one who answers are both in the same state.
// They face each other, begin at the same moment and end together.
#pragma once
#include <string>

#include "characters/machine/BasePlayerState.h"
#include "characters/machine/EPlayerActions.h"
#include "characters/machine/EPlayerStates.h"
#include "characters/people/relations/EFriendActions.h"

class BasePlayerInteractionState : public BasePlayerState {
public:
    using BasePlayerState::BasePlayerState;

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;

    virtual void IncreaseRelation();  // a frame's worth
    void ListenToMe();                // brings the partner in
    virtual void StartAnimation(PlayerStateManager& character);
    bool GetSuccess() const { return success; }

    EPlayerStates associatedState{};
    EPlayerActions associatedAction{};
    EFriendActions associateFriendAction{};
    std::string trigger_yes_active, trigger_yes_passive, trigger_no_active, trigger_no_passive;
    std::string animationTag;
    platform::Ref<PlayerStateManager> targetPlayer;
    bool didEnter = false;  // the animation plays
    bool success = false;   // the answer
    bool hasSuccessFilled = false;
};
