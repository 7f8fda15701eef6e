#include "minigames/restaurant/kitchen/TrashView.h"

#include "platform/scene/ComponentType.h"

COMPONENT_FROM(TrashView, BaseView, OnOver)
