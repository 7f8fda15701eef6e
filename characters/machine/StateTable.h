// Which class serves which state. A state enters the table from its own .cpp:
//     STATE(PlayerStudyState, PS_Study)
#pragma once
#include <memory>

#include "characters/machine/EPlayerStates.h"

class BasePlayerState;
class PlayerStateManager;

// None for a name that is no state of its own.
std::unique_ptr<BasePlayerState> MakeState(EPlayerStates state, PlayerStateManager& manager);

struct StateRegistration {
    using Maker = BasePlayerState* (*)(PlayerStateManager&);
    StateRegistration(EPlayerStates state, Maker make);
};

#define STATE(Class, name)                               \
    static const StateRegistration registrationOf##name( \
        EPlayerStates::name,                             \
        [](PlayerStateManager& manager) -> BasePlayerState* { return new Class(manager); });
