#include "ui/phone/PhoneNotifications.h"

#include <algorithm>
#include <functional>

#include "data/DAOExcel.h"
#include "data/tables/Notificaciones.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/VirtualList.h"
#include "ui/phone/UIMobileNotificationBox.h"

using namespace platform;
using DAO::DAOExcel;

COMPONENT(PhoneNotifications, notificationsContainer, noNews)

void PhoneNotifications::LoadNotifications() {
    std::vector<std::int64_t> ids = DAOExcel::Notificaciones->GetIdsList();
    std::ranges::sort(ids, std::greater());
    Show(noNews, ids.empty());
    notificationsContainer->ScrollTo(0);
    notificationsContainer->Show(int(ids.size()), [ids](int index, SceneObject& row) {
        const DAO::Notificaciones* news = DAOExcel::Notificaciones->getByid(ids[std::size_t(index)]);
        row.NeedComponent<Widget>().alpha = news ? 1 : 0;  // the news may have been deleted meanwhile
        if (news) row.NeedComponent<UIMobileNotificationBox>().Fill(*news);
    });
}
