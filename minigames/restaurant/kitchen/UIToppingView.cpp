#include "minigames/restaurant/kitchen/UIToppingView.h"

#include "platform/scene/ComponentType.h"

COMPONENT_FROM(UIToppingView, BaseUIView, ProgressBar)
COMPONENT_FROM(UIDrinkView, UIToppingView)
