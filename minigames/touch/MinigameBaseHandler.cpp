#include "minigames/touch/MinigameBaseHandler.h"

#include "platform/scene/ComponentType.h"

COMPONENT(MinigameBaseHandler, buttonType)
