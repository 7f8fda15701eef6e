#include "world/objects/consoles/TConsole.h"

#include "platform/scene/ComponentType.h"
#include "world/objects/furniture/TTelevision.h"

COMPONENT_FROM(TConsole, TGenericConsole, associatedTelevision)
