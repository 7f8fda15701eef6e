// Whoever is turned on the spot, or moved a little aside, steps as fast.
#pragma once
#include "platform/scene/Component.h"

class PlayerStateManager;

// That passed for the body in this frame: it moves as fast as the game.
float BodySeconds(const PlayerStateManager& character);
// The same for what takes as long when time runs fast, as a meal does. None pass while the player stops time.
float UnhurriedSeconds(const PlayerStateManager& character);

class TurningFeet : public platform::Component {
public:
    static TurningFeet& Of(const PlayerStateManager& character);
    float speed = 0;  // degrees a second of the body's own time, to the left
    void Awake() override;
    void Update() override;

private:
    float StepsAside(float seconds);
    platform::Ref<PlayerStateManager> character_;
    float facing_ = 0;  // degrees
    platform::vec3 at_{0};
    bool turns_ = false;
};
