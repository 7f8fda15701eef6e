#include "world/places/Presentacio_PlayPosition.h"

#include "platform/scene/ComponentType.h"

COMPONENT(Presentacio_PlayPosition)
