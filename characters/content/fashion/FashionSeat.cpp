#include "characters/content/fashion/FashionSeat.h"

#include "characters/machine/BasePlayerState.h"
#include "characters/machine/PlayerStateManager.h"
#include "services/startup/Loader.h"
#include "world/furnishing/rooms/ModaSpots.h"

bool FashionSeat::Take(PlayerStateManager& character, ObjectsLoaderModa_StartAction& seat) {
    const platform::Ref<PlayerStateManager> other = seat.isBeingUsed;
    if (Loader::IsInHouse() && other && other != &character) {
        BasePlayerState::ForceEndState(character.IsMainPlayer() ? *other : character);
        if (!character.IsMainPlayer()) return false;
    }
    seat.isBeingUsed = character;
    return true;
}

void FashionSeat::GiveBack(const PlayerStateManager& character,
                           const platform::Ref<ObjectsLoaderModa_StartAction>& seat) {
    if (seat && seat->isBeingUsed.Get() == &character) seat->isBeingUsed = nullptr;
}
