#include "services/startup/SwitchVisibilityByPlatform.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "ui/input/InputEventManager.h"

COMPONENT(SwitchVisibilityByPlatform, platformToShowAt)

void SwitchVisibilityByPlatform::OnEnable() {
    OnGameInputChanged();
}

void SwitchVisibilityByPlatform::OnGameInputChanged() {
    const PlatformType now =
        InputEventManager::IsGamePadControlled ? PlatformType::CONSOLE : PlatformType::PC;
    if (GetObject().IsActiveSelf() && platformToShowAt != now) GetObject().SetActive(false);
}
