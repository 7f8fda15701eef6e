// The pieces of a tool or an instrument that people take into their hands: a child named "hook_extern1" goes
// to the character's HookExtern1, and so on.
#pragma once
#include <vector>

#include "platform/core/Math.h"
#include "world/SceneRefs.h"

class PieceHolder {
public:
    void Remember(platform::SceneObject& root);  // where everything below it is
    void Restore(platform::SceneObject& root) const;
    static void GiveToHands(platform::SceneObject& root, PlayerStateManager& character);
    static void TakeBack(platform::SceneObject& root, PlayerStateManager& character);

private:
    struct Place {
        platform::vec3 position{0}, scale{1};
        platform::quat turn{1, 0, 0, 0};
    };
    std::vector<Place> places_;
};
