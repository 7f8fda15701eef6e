// Carries somebody onto a bed or a chair while the body leaps or sits down, and off it again. The clips stay
// where they are; they say how much of the way is done.
#pragma once
#include <string_view>

class PlayerStateManager;
namespace platform {
class SceneObject;
}

// The tags of the movements there and back. False once the body stands again.
bool Settle(PlayerStateManager& character, const platform::SceneObject& stand,
            const platform::SceneObject& place, std::string_view there, std::string_view back);
