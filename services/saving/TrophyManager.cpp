/*
 * Makes TrophyManager known as a component, with no fields listed.
 */
#include "services/saving/TrophyManager.h"

#include "platform/scene/ComponentType.h"

COMPONENT(TrophyManager)
