#include "world/objects/work/ModaWorkShop_FX.h"

#include "platform/scene/ComponentType.h"

COMPONENT(ModaWorkShop_FX)
