#include "characters/content/gaming/PlayerConsoleUseState.h"

#include "characters/machine/StateTable.h"

STATE(PlayerConsoleUseState, PS_ConsoleUse)
