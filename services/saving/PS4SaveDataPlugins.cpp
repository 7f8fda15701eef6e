#include "services/saving/PS4SaveDataPlugins.h"

#include "platform/scene/ComponentType.h"

COMPONENT(PS4SaveDataPlugins)
