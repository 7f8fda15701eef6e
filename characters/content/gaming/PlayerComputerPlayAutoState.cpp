#include "characters/content/gaming/PlayerComputerPlayAutoState.h"

#include "characters/machine/StateTable.h"

STATE(PlayerComputerPlayAutoState, PS_ComputerPlayAuto)
