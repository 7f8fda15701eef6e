/*
 * Defines a component that has no fields or behaviour of its own.
 */
#include "ui/widgets/DropDownFindList.h"

#include "platform/scene/ComponentType.h"

COMPONENT(DropDownFindList)
