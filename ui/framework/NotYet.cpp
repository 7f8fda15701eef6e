#include "ui/framework/NotYet.h"

#include "platform/core/Log.h"
#include "platform/resources/Resources.h"
#include "platform/scene/SceneObject.h"
#include "services/texts/LocaleManager.h"
#include "ui/framework/ScreenTemplates.h"
#include "ui/framework/UIController.h"
#include "ui/notifications/UINotificationsManager.h"

using namespace platform;

// It answers a click, so it doesn't wait in line with the other news.
void NotYet::Tell() {
    const Ref<UIController> screens = UIController::instance;
    if (!screens || !screens->uiNotificationsManager) return;
    if (!screens->uiNotificationsManager->IsActive())  // news wait until one is home
        return screens->ShowAlertPopup(LocaleManager::getLiteral("not_yet_text"));
    UINotification& panel = *screens->uiNotificationsManager->notification;
    UINotification::Data news(UINotification::EType::NOT_YET);
    news.title = LocaleManager::getLiteral("not_yet_title");
    news.des = LocaleManager::getLiteral("not_yet_text");
    news.color = UINotification::eventcolor::blue;
    news.waitTime = 4;
    panel.DisableAllActive(news.type);
    panel.GetObject().SetActive(true);
    panel.Show(news);
}

bool NotYet::IsThere(EPopup screen) {
    return Resources::Exists(Join("New_GUI/", ScreenTemplateOf(screen)), {".xml"});
}

bool NotYet::Refuses(EPopup screen) {
    if (IsThere(screen)) return false;
    LogWarning("Warning! Prefab Screen to show not found. PATH = New_GUI/", ScreenTemplateOf(screen));
    Tell();
    return true;
}
