#include "tools/scenes/UITestKAKA.h"

#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Label.h"

COMPONENT(UITestKAKA, label)
