#include "characters/content/gaming/PlayerUseTabletState.h"

#include "characters/machine/StateTable.h"

STATE(PlayerUseTabletState, PS_UseTablet)
