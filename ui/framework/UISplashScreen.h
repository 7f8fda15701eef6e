// What the splash shows below the game's name: how to go on, and what the sign of saving means.
#pragma once

#include "platform/core/Ref.h"
#include "platform/scene/Component.h"

namespace platform {
class Label;
class SceneObject;
}  // namespace platform
class SwitchVisibilityByPlatform;

class UISplashScreen : public platform::Component {
public:
    platform::Ref<platform::SceneObject> localeDependantcontent, skipLegend, saveInfo;
    platform::Ref<SwitchVisibilityByPlatform> messageConsole, messagePC;
    platform::Ref<platform::Label> textMobile;
    void ChangeMessage();
    void CanShowLocaleDependantContent();
    void CanShowLocaleAutoAuthenticate();
    void ShowSkip();
    void ShowSaveInfo();
    void Awake() override;
};
