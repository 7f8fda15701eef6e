// What somebody does who has nothing to do: shifts their weight, looks about, turns away from the wall, and
// to whom they are here for.
#pragma once
#include <optional>

#include "platform/core/Math.h"

class PlayerStateManager;

class StandingAbout {
public:
    void Begin(const PlayerStateManager& character);
    void Update(PlayerStateManager& character);      // while the body is at rest
    void Turn(PlayerStateManager& character) const;  // to the room or somebody; every frame
    void LookAt(const PlayerStateManager& character, const PlayerStateManager& other);

private:
    void LookAbout(const PlayerStateManager& character);

    float untilChange_ = 0, untilLook_ = 0;  // seconds
    bool hasLookedAhead_ = false, hasRested_ = false;
    std::optional<platform::quat> turnsTo_;
};
