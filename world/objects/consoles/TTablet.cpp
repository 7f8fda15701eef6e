#include "world/objects/consoles/TTablet.h"

#include "platform/scene/ComponentType.h"

COMPONENT_FROM(TTablet, TGenericConsole)
