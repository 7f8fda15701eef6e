#include "minigames/restaurant/views/BaseUIView.h"

#include "platform/scene/ComponentType.h"

COMPONENT(BaseUIView)
