// The team, the guests and Mom, as far as they are to be seen.
#pragma once
#include <algorithm>

#include "characters/machine/PlayerStateManager.h"
#include "platform/scene/SceneObject.h"
#include "simulation/scene/Game.h"

template <class Test>
bool IsAnybodyHere(Test&& test) {
    const auto isOne = [&](const Game::Character& one) {
        return one && one->GetObject().IsActive() && test(*one);
    };
    const Game& game = *Game::instance;
    return isOne(game.momReference) || std::ranges::any_of(game.player, isOne) ||
           std::ranges::any_of(game.friends, isOne);
}
