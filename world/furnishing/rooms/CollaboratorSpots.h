// Which collaborator works where. A spot is any component with `isBeingUsed`.
#pragma once
#include <algorithm>
#include <vector>

#include "characters/machine/PlayerStateManager.h"
#include "world/SceneRefs.h"

namespace CollaboratorSpots {

template <class Spot>
bool IsAnyFree(const std::vector<platform::Ref<Spot>>& spots) {
    return std::ranges::any_of(spots, [](const auto& spot) { return spot && !spot->isBeingUsed; });
}

template <class Spot>
void Free(const std::vector<platform::Ref<Spot>>& spots, const Character& character) {
    for (const auto& spot : spots)
        if (spot && character && spot->isBeingUsed && spot->isBeingUsed->vidstarID == character->vidstarID)
            spot->isBeingUsed = nullptr;
}

// The first one that is free, or theirs already; they leave any other, which would be missing to the next.
// None for the player.
template <class Spot>
platform::Ref<Spot> Take(const std::vector<platform::Ref<Spot>>& spots, const Character& character) {
    if (!character || character->IsMainPlayer()) return {};
    Free(spots, character);
    for (const auto& spot : spots) {
        if (!spot || spot->isBeingUsed) continue;
        spot->isBeingUsed = character;
        return spot;
    }
    return {};
}

}  // namespace CollaboratorSpots
