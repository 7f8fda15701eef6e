// Carries somebody onto a bed or a chair while the body leaps or sits down, and off it again. The clips stay
// where they are; they say how much of the way is done.
#pragma once
#include <string_view>

#include "platform/core/Math.h"

class PlayerStateManager;
namespace platform {
class Animator;
class SceneObject;
}  // namespace platform

struct Spot {
    platform::vec3 position{0};
    float facing = 0;  // degrees

    static Spot Of(const platform::SceneObject& object);
};

// `there` and `back` are the tags of the two movements. From 0 for who stands to 1 for who sits or lies.
float HowSettled(const platform::Animator& body, std::string_view there, std::string_view back);
// False once the body stands again.
bool Settle(PlayerStateManager& character, const Spot& stand, const Spot& place, std::string_view there,
            std::string_view back);
