/*
 * Shows or hides the button's object and passes its click on to the developers' menu. The
 * component's object outlives the scene, so the button stays until HideDebugButton takes it away
 * and locks the menu.
 */
#include "services/utilities/DebugInfoManager.h"

#include "data/WhenAnotherGameBegins.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/World.h"
#include "platform/ui/widgets/Button.h"
#include "services/settings/PlayerPrefsCustom.h"
#include "tools/debug/UIDebugMenu.h"

using namespace platform;

COMPONENT(DebugInfoManager, CanvasObject)

bool DebugInfoManager::AreDevelopersNames(std::string_view player, std::string_view channel) {
    // Both names must match exactly, capitals included.
    return player == PlayerPrefsCustom::GetString(playerSetting, "KRELO") &&
           channel == PlayerPrefsCustom::GetString(channelSetting, "MIRDALQUENT");
}

void DebugInfoManager::Awake() {
    World::Get().KeepAcrossScenes(GetObject());
    if (auto* const button = CanvasObject ? CanvasObject->GetComponent<Button>() : nullptr)
        Listen(button->clicked, [this] { ButtonDebug(); });
}

void DebugInfoManager::ShowDebugButton() {
    // A button that already shows returns here, so debug_gui isn't set again.
    if (!CanvasObject || CanvasObject->IsActiveSelf()) return;
    CanvasObject->SetActive(true);
    if (UIDebugMenu::instance) UIDebugMenu::instance->debug_gui = true;
}
void DebugInfoManager::HideDebugButton() {
    if (CanvasObject) CanvasObject->SetActive(false);
    // The menu is locked even if there is no button to hide.
    if (UIDebugMenu::instance) UIDebugMenu::instance->Lock();
}
void DebugInfoManager::ButtonDebug() {
    if (!UIDebugMenu::instance) return;
    UIDebugMenu::instance->OnDebug10();
    UIDebugMenu::instance->OnDebug11();
}

// Constructed at program start to register the call. The component is looked up each time, since
// there may be none when a game begins.
static const DAO::WhenAnotherGameBegins forget([] {
    if (auto* const tools = World::Get().FindComponent<DebugInfoManager>()) tools->HideDebugButton();
});
