#include "characters/content/gaming/PlayerPortablePlayAutoState.h"

#include "characters/machine/StateTable.h"

STATE(PlayerPortablePlayAutoState, PS_PortablePlayAuto)
