#include "world/effects/MakeRandomPlayer.h"

#include "platform/scene/ComponentType.h"

COMPONENT(MakeRandomPlayer)
