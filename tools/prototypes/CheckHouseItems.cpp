#include "tools/prototypes/CheckHouseItems.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(CheckHouseItems)

void CheckHouseItems::Start() {
    UNBUILT;
}
void CheckHouseItems::Update() {
    UNBUILT;
}
