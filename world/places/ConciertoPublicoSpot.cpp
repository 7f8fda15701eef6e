#include "world/places/ConciertoPublicoSpot.h"

#include "platform/scene/ComponentType.h"

COMPONENT(ConciertoPublicoSpot, isSitDown)
