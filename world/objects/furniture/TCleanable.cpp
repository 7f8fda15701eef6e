#include "world/objects/furniture/TCleanable.h"

#include "platform/scene/ComponentType.h"

COMPONENT_FROM(TCleanable, TActionObject)
