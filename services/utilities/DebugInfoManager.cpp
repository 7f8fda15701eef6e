#include "services/utilities/DebugInfoManager.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/World.h"

COMPONENT(DebugInfoManager, CanvasObject)

void DebugInfoManager::Awake() {
    platform::World::Get().KeepAcrossScenes(GetObject());
}

void DebugInfoManager::ShowDebugButton() {
    if (!CanvasObject || CanvasObject->IsActiveSelf()) return;
    CanvasObject->SetActive(true);
    UNBUILT;  // the debug menu may open its panels
}
void DebugInfoManager::ButtonDebug() {
    UNBUILT;
}
