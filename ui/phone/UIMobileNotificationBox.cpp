#include "ui/phone/UIMobileNotificationBox.h"

#include "data/tables/Notificaciones.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Icon.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/ListRow.h"
#include "services/texts/LocaleManager.h"
#include "ui/framework/CardNews.h"
#include "ui/framework/UIController.h"
#include "ui/notifications/UINotificationsManager.h"
#include "ui/phone/UIMobileDevice.h"

using namespace platform;

COMPONENT(UIMobileNotificationBox, image, title, descripcion, colors)

void UIMobileNotificationBox::Awake() {
    Listen(GetObject().NeedComponent<ListRow>().clicked, [this] { Follow(); });
}

// Closes the phone first, because the news leads into the house or to another screen.
void UIMobileNotificationBox::Follow() const {
    if (!news_) return;
    UIMobileDevice::Of(*this).Out(
        [id = news_] { UIController::instance->uiNotificationsManager->Follow(id); });
}

void UIMobileNotificationBox::Fill(const DAO::Notificaciones& news) {
    const auto type = News::EType(news.Type);
    const bool leadsOn = UINotificationsManager::LeadsOn(news);
    news_ = leadsOn ? std::int64_t(news.Id) : 0;
    ListRow& row = GetObject().NeedComponent<ListRow>();
    row.endGlyph = leadsOn ? "next" : "";
    row.showAs = leadsOn ? ControlState::Own : ControlState::Normal;  // rows without a link don't light up
    const bool isUnwrapped = type == News::EType::NEW_PRODUCT && CardPresent().empty();
    title->text = news.Title;
    descripcion->text = isUnwrapped ? LocaleManager::getLiteral("new_card_present_open") : news.Des;
    image->icon = !news.Icon.empty()     ? news.Icon
                  : NameOf(type).empty() ? "news"
                                         : std::string(UINotification::IconOf(type));
    image->backing =
        std::size_t(news.Color) < colors.size() ? colors[std::size_t(news.Color)] : colors.back();
}
