#include "world/places/ConciertoInstrumentosSpot.h"

#include "platform/scene/ComponentType.h"

COMPONENT(ConciertoInstrumentosSpot, spotSmall, spotMedium, spotBig, actionSmall, actionMedium, actionBig,
          taburete, mediumStand)
