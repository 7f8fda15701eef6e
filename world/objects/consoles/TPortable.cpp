#include "world/objects/consoles/TPortable.h"

#include "platform/scene/ComponentType.h"

COMPONENT_FROM(TPortable, TGenericConsole)
