#include "ui/popups/InfoButton.h"

#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Button.h"
#include "services/sound/SoundManager.h"
#include "ui/framework/UIController.h"

COMPONENT(InfoButton, topic)

void InfoButton::Awake() {
    Listen(GetObject().NeedComponent<platform::Button>().clicked, [this] {
        SoundManager::playSound("people_popup_enter");
        UIController::instance->popInfo->Show({.title = std::string(platform::NameOf(topic))});
    });
}
