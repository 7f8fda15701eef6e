// What the splash shows: the maker's sign, then how to go on.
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
    platform::Ref<platform::SceneObject> norvexStart, localeDependantcontent, skipLegend;
    platform::Ref<SwitchVisibilityByPlatform> messageConsole, messagePC;
    platform::Ref<platform::Label> textMobile;
    void ChangeMessage();
    void CanShowLocaleDependantContent();
    void CanShowLocaleAutoAuthenticate();
    void ShowSkip();
    void Awake() override;
};
