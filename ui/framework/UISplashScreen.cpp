#include "ui/framework/UISplashScreen.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Label.h"
#include "services/startup/SwitchVisibilityByPlatform.h"

COMPONENT(UISplashScreen, norvexStart, localeDependantcontent, skipLegend, saveInfo, messageConsole,
          messagePC, textMobile)

void UISplashScreen::ChangeMessage() {
    UNBUILT;
}
void UISplashScreen::CanShowLocaleDependantContent() {
    UNBUILT;
}
void UISplashScreen::CanShowLocaleAutoAuthenticate() {
    UNBUILT;
}
void UISplashScreen::ShowSkip() {
    UNBUILT;
}
void UISplashScreen::ShowSaveInfo() {
    UNBUILT;
}
void UISplashScreen::Awake() {
    UNBUILT;
}
