#include "characters/content/video/PlayerComputerUseAutoState.h"

#include "characters/machine/StateTable.h"

STATE(PlayerComputerUseAutoState, PS_ComputerUseAuto)
