// What somebody does who has nothing to do: shifts their weight, looks about, and turns away from the wall.
#pragma once
#include <optional>

#include "platform/core/Math.h"

class PlayerStateManager;

class StandingAbout {
public:
    void Begin(const PlayerStateManager& character);
    void Update(PlayerStateManager& character);      // while the body is at rest
    void Turn(PlayerStateManager& character) const;  // to the room; every frame

private:
    float untilChange_ = 0;  // seconds
    bool hasLookedAhead_ = false;
    std::optional<platform::quat> turnsTo_;
};
