// Two characters do something together: the one who asks and the one who answers are both in the same state.
// They face each other, begin at the same moment and end together.
//
// **A new interaction** is a class with its Interaction and, where it has any, its consequences.
#pragma once
#include <limits>
#include <memory>
#include <string_view>

#include "characters/machine/BasePlayerState.h"
#include "characters/machine/EPlayerActions.h"
#include "characters/machine/EPlayerStates.h"
#include "simulation/people/EFriendActions.h"

class OrderQueue;
enum class EFriendRelation : int;
namespace DAO {
struct Friend_data;
}

// What their faces say over their heads, once the movement has got so far: pictures of Bubble.
struct Bubbles {
    float at = std::numeric_limits<float>::infinity();  // 0 to 1; without one, never: loops count on
    int yes = 0, yesOther = 0, no = 0, noOther = 0;     // the player's, and everybody else's
    bool hearts = false;
    float noLasts = 4;  // seconds
};

struct Interaction {
    EPlayerStates associatedState;
    EPlayerActions associatedAction;
    EFriendActions associateFriendAction;
    // What the bodies are told: the one who asks is active.
    std::string_view trigger_yes_active, trigger_yes_passive, trigger_no_active, trigger_no_passive;
    std::string_view animationTag;
    Bubbles bubbles{};
};

class BasePlayerInteractionState : public BasePlayerState {
public:
    BasePlayerInteractionState(PlayerStateManager& manager, const Interaction& kind)
        : BasePlayerState(manager), kind(kind) {}

    void OnUpdate() override;
    void OnEnterState() override;
    void OnExitState() override;

    virtual void IncreaseRelation();  // a frame's worth
    void ListenToMe();                // brings the partner in
    virtual void StartAnimation(PlayerStateManager& character);
    bool GetSuccess() const { return success; }
    bool HasBegun() const { return hasBegun_; }  // both have come, and are at it
    // What a save keeps: after a yes, how long they have been at it. The rest comes when it is loaded. A no
    // isn't kept, because asking again would hurt the friendship a second time.
    bool IsWorthKeeping() const { return !isOver_ && (success || !(hasBegun_ || hurtFriendship)); }
    float SecondsTogether() const;

    const Interaction kind;
    platform::Ref<PlayerStateManager> targetPlayer;
    bool didEnter = false;  // the animation plays
    bool success = false;   // the answer
    bool hasSuccessFilled = false;
    bool hurtFriendship = false;  // the player asked, and it fell with the no

protected:
    // The player, or somebody who works for them.
    static bool IsPlayerSide(const PlayerStateManager& character);
    // The player's relation to the partner, while the player takes part and the movement has got so far.
    DAO::Friend_data* GetRelationAt(float part) const;
    // What a yes leads to: the next kind of relation. True in the frame in which it begins.
    bool RiseFrom(EFriendRelation relation);
    virtual void OnAccepted() {}                 // the player asked, and the answer is yes
    virtual bool MayBegin() { return true; }     // for the one who asked, once both stand ready
    virtual void OnBegun() {}                    // for the one who asked, as the movement starts
    bool GoesOn() const { return before_ > 0; }  // was begun before the game was left

    bool isOver_ = false;  // what it leads to has happened

private:
    bool Refuses();
    void Ask();
    bool DropForMainPlayer();
    void Face();
    void BeginTogether();
    bool IsShownNear() const;
    void ShowNear() const;
    void ShowBubble();
    void ExplainNo() const;
    void Leave();

    std::shared_ptr<OrderQueue> partnersOrder_;  // for what the two do together
    bool hasBegun_ = false, hasShownBubble_ = false;
    float waited_ = 0;                 // seconds, for the partner
    float together_ = 0, before_ = 0;  // seconds, and how many of them have counted already
};
