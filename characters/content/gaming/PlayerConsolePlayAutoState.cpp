#include "characters/content/gaming/PlayerConsolePlayAutoState.h"

#include "characters/machine/StateTable.h"

STATE(PlayerConsolePlayAutoState, PS_ConsolePlayAuto)
