/*
 * Uncovers the parts of the splash as its caller asks for them. Awake hides the three objects, and
 * the later calls only switch them on; none of these hides a part again. Where textMobile is set,
 * its text changes with the step reached.
 */
#include "ui/framework/UISplashScreen.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Label.h"
#include "services/startup/SwitchVisibilityByPlatform.h"
#include "services/texts/LocaleManager.h"

using namespace platform;

COMPONENT(UISplashScreen, localeDependantcontent, skipLegend, saveInfo, messageConsole, messagePC, textMobile)

void UISplashScreen::Awake() {
    Show(skipLegend, false);
    Show(saveInfo, false);
    localeDependantcontent->SetActive(false);
}

void UISplashScreen::ChangeMessage() {
    for (const auto& message : {messageConsole, messagePC})
        if (message) message->OnGameInputChanged();
}

void UISplashScreen::CanShowLocaleDependantContent() {
    localeDependantcontent->SetActive(true);
    // Emptied, so that the "loading" of CanShowLocaleAutoAuthenticate doesn't stay.
    if (textMobile) textMobile->text = std::string();
}

void UISplashScreen::CanShowLocaleAutoAuthenticate() {
    localeDependantcontent->SetActive(true);
    if (textMobile) textMobile->text = LocaleManager::getLiteral("loading");
}

// Tells the player to press a key or a button.
void UISplashScreen::ShowSkip() {
    if (textMobile) textMobile->text = LocaleManager::getLiteral("pulsa_para_continuar_mobile");
    // The text above doesn't depend on the legend and is set without it, too.
    if (!skipLegend) return;
    // The parts adapt to the present input before the legend appears, so the wrong one isn't seen
    // first.
    for (SwitchVisibilityByPlatform* part : skipLegend->FindComponents<SwitchVisibilityByPlatform>())
        part->OnGameInputChanged();
    skipLegend->SetActive(true);
}

void UISplashScreen::ShowSaveInfo() {
    Show(saveInfo, true);
}
