// What somebody does whom the player doesn't steer. Each has one behaviour, which gives the character its
// orders.
#pragma once
#include <optional>

#include "characters/machine/EPlayerActions.h"
#include "characters/machine/EPlayerStates.h"
#include "platform/core/Math.h"
#include "platform/scene/Component.h"

class OrderQueue;
class PlayerStateManager;
class TFloor;
class TObject;

class AI_Base : public platform::Component {
public:
    virtual void Init();       // once, when it has been attached
    virtual void ForceWalk();  // to a free spot of the dance floor

    platform::Ref<PlayerStateManager> manager;
    platform::Ref<TFloor> floor;
    bool autoExit = false;   // leaves after timeExit
    float timeExit = 0;      // game days
    bool exitNow = false;    // leaves at once
    bool goesHome = false;   // the party is over: leaves after the guests who are sent home first
    bool forceMove = false;  // has just stopped using something: makes room first

protected:
    // These take the place of any order that the character had.
    OrderQueue& Order(EPlayerStates wantedState, EPlayerActions action, TObject* thing = nullptr,
                      platform::vec3 position = {});
    void Approach(PlayerStateManager& other, EPlayerStates wantedState, EPlayerActions action);
    void WalkTo(platform::vec3 position);
    void Leave();      // through the door
    bool MakesRoom();  // steps aside for the player and whoever dances or talks with them

    std::optional<platform::vec3> FindFreeSpot() const;  // of the dance floor
    bool IsIdle() const;                                 // stands, and has nothing to do
    bool IsWanted() const;                               // the player is about to come, or chooses
    bool IsLoading() const;
    bool IsGameStill() const;  // loading, or paused
    platform::Ref<PlayerStateManager> GetPlayer() const;
    platform::vec3 Beside(platform::vec3 place, float away) const;  // in any direction
};
