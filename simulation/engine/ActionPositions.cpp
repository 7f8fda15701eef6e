#include "simulation/engine/ActionPositions.h"

#include "platform/scene/ComponentType.h"

COMPONENT(ActionPositions, trStartingPlayer, trDoorEntrance, trDanceFloor, trDiscoIdle)
