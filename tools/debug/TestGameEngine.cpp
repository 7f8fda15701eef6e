/*
 * Holds no behaviour: the type adds nothing to its base class.
 */
#include "tools/debug/TestGameEngine.h"

#include "platform/scene/ComponentType.h"

COMPONENT(TestGameEngine)
