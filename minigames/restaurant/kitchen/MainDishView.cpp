#include "minigames/restaurant/kitchen/MainDishView.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(MainDishView)

void MainDishView::Update() {
    UNBUILT;
}
