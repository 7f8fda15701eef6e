#include "tools/scenes/TestAnimEvents.h"

#include "platform/scene/ComponentType.h"

COMPONENT(TestAnimEvents)
