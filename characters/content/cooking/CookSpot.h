// A cook's place in the kitchen. There is one for the player and for guests, and one for each teammate.
#pragma once
#include "characters/machine/StateData.h"
#include "world/SceneRefs.h"

class CookSpot {
public:
    explicit CookSpot(PlayerStateManager& cook) : cook_(cook) {}

    // Whoever else is there has to go, unless that one comes first: then the cook has given way, and it is
    // false. `automatic`: for a video that makes itself.
    bool Take(const CocinaStateData& plan, bool automatic);
    void Leave();
    bool IsLost() const;  // somebody else has taken it
    const Node& Get() const { return place_; }

private:
    Character* User() const;
    bool GivesWayTo(PlayerStateManager& other, bool automatic) const;

    PlayerStateManager& cook_;
    CocinaStateData plan_;
    Node place_;
};
