// Makes the state objects of a character.
#pragma once
#include <memory>

#include "characters/machine/EPlayerStates.h"

class BasePlayerState;
class PlayerStateManager;

std::unique_ptr<BasePlayerState> MakeState(EPlayerStates state,
                                           PlayerStateManager& manager);  // none: no such class
