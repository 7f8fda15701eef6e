#include "ui/input/NextSelected.h"

#include "platform/scene/ComponentType.h"

COMPONENT(NextSelected, nextSelectedItem)
