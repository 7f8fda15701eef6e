#include "services/utilities/DebugInfoManager.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"

COMPONENT(DebugInfoManager, CanvasObject)

void DebugInfoManager::ShowDebugButton() {
    UNBUILT;
}
void DebugInfoManager::ButtonDebug() {
    UNBUILT;
}
void DebugInfoManager::Awake() {
    UNBUILT;
}
