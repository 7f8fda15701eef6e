#include "services/utilities/DebugInfoManager.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/World.h"
#include "platform/ui/widgets/Button.h"
#include "tools/debug/UIDebugMenu.h"

COMPONENT(DebugInfoManager, CanvasObject)

void DebugInfoManager::Awake() {
    platform::World::Get().KeepAcrossScenes(GetObject());
    if (auto* const button = CanvasObject ? CanvasObject->GetComponent<platform::Button>() : nullptr)
        Listen(button->clicked, [this] { ButtonDebug(); });
}

void DebugInfoManager::ShowDebugButton() {
    if (!CanvasObject || CanvasObject->IsActiveSelf()) return;
    CanvasObject->SetActive(true);
    if (UIDebugMenu::instance) UIDebugMenu::instance->debug_gui = true;
}
void DebugInfoManager::ButtonDebug() {
    if (!UIDebugMenu::instance) return;
    UIDebugMenu::instance->OnDebug10();
    UIDebugMenu::instance->OnDebug11();
}
