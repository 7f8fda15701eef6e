#include "simulation/scene/ActionPositions.h"

#include "platform/scene/ComponentType.h"

COMPONENT(ActionPositions, trStartingPlayer, trDoorEntrance, trDanceFloor, trDiscoIdle)
