#include "minigames/restaurant/kitchen/TrashView.h"

#include "platform/scene/ComponentType.h"

COMPONENT(TrashView)
