#include "tools/scenes/TesNavMeshOffLink.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"

COMPONENT(TesNavMeshOffLink, destiny)

void TesNavMeshOffLink::OnJumpFinished() {
    UNBUILT;
}
void TesNavMeshOffLink::Start() {
    UNBUILT;
}
void TesNavMeshOffLink::Update() {
    UNBUILT;
}
