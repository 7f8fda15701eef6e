#include "minigames/restaurant/kitchen/MainDishView.h"

#include "platform/scene/ComponentType.h"

COMPONENT_FROM(MainDishView, BaseView, OnOver)
