#include "world/effects/WallShooter.h"

#include "platform/scene/ComponentType.h"

COMPONENT(WallShooter)
