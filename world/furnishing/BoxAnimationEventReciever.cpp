#include "world/furnishing/BoxAnimationEventReciever.h"

#include "platform/scene/ComponentType.h"

COMPONENT(BoxAnimationEventReciever)
