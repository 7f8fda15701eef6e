#include "services/online/VS2_Promo_banner.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/system/System.h"
#include "platform/ui/widgets/Button.h"
#include "services/online/ServerAddresses.h"
#include "ui/menu/UIMainController.h"

COMPONENT(VS2_Promo_banner, button)

void VS2_Promo_banner::Start() {
    Listen(button->clicked, [this] { OnClick(); });
    if (ServerAddresses::SequelStorePage().empty()) return GetObject().SetActive(false);
    if (UIMainController* const menu = UIMainController::GetInstance())
        menu->onOptionsShown = [self = platform::Ref(this)](bool shown) {
            if (self) self->OnOptionsShown(shown);
        };
}
void VS2_Promo_banner::OnOptionsShown(bool shown) {
    GetObject().SetActive(!shown && !ServerAddresses::SequelStorePage().empty());
}
void VS2_Promo_banner::OnClick() {
    platform::System::OpenLink(ServerAddresses::SequelStorePage());
}
