#include "simulation/vidstar/PlayerDataDAO.h"

#include "platform/scene/ComponentType.h"

COMPONENT(PlayerDataDAO)
