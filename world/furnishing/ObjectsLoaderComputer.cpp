#include "world/furnishing/ObjectsLoaderComputer.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(ObjectsLoaderComputer, group, floor, objectsContainer, caseAnchor, monitorAnchor, keyboardAnchor,
          mouseAnchor, webcamAnchor, microAnchor, headsetsAnchor, ghostAnchor)

void ObjectsLoaderComputer::Awake() {
    UNBUILT;
}
void ObjectsLoaderComputer::UpdateFloorVisibility() {
    UNBUILT;
}
