/*
 * Defines a NewHover whose DisableHover does nothing, so its OnDisable leaves the card alone.
 */
#include "ui/widgets/HoverFullSlotRadio.h"

#include "platform/scene/ComponentType.h"

COMPONENT_FROM(HoverFullSlotRadio, NewHover)
