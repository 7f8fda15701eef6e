#include "ui/phone/UIMobileNotificationBox.h"

#include "data/tables/Notificaciones.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Icon.h"
#include "platform/ui/widgets/Label.h"
#include "ui/notifications/UINotification.h"

using namespace platform;

COMPONENT(UIMobileNotificationBox, image, title, descripcion, colors)

void UIMobileNotificationBox::Fill(const DAO::Notificaciones& news) {
    title->text = news.Title;
    descripcion->text = news.Des;
    const auto type = News::EType(news.Type);
    image->icon = !news.Icon.empty()     ? news.Icon
                  : NameOf(type).empty() ? "news"
                                         : std::string(UINotification::IconOf(type));
    image->backing =
        std::size_t(news.Color) < colors.size() ? colors[std::size_t(news.Color)] : colors.back();
}
