#include "characters/content/gaming/PlayerUsePortableState.h"

#include "characters/machine/StateTable.h"

STATE(PlayerUsePortableState, PS_UsePortable)
