#include "characters/content/gaming/PlayerTabletPlayAutoState.h"

#include "characters/machine/StateTable.h"

STATE(PlayerTabletPlayAutoState, PS_TabletPlayAuto)
