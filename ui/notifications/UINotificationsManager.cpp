#include "ui/notifications/UINotificationsManager.h"

#include "data/DAOExcel.h"
#include "data/WhenAnotherGameBegins.h"
#include "data/tables/Notificaciones.h"
#include "data/tables/NotificacionesQueries.h"
#include "platform/core/Time.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/Widget.h"
#include "services/messages/Messages.h"
#include "services/startup/Loader.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/scene/Game.h"
#include "ui/framework/UIController.h"
#include "ui/hud/menus/UISpawner.h"
#include "ui/notifications/UINotificationBox.h"

using namespace platform;
using Kind = UINotification::EType;

COMPONENT(UINotificationsManager, notification)

namespace {

// "You are hungry", "In 1h: ..." would be wrong the next time one reads it on the phone.
bool IsTrueForAMoment(Kind kind) {
    return kind == Kind::LOW_MORALE_CONTENT || kind == Kind::LOW_MORALE_PUBLISH ||
           kind == Kind::LOW_MORALE_EXPOSURE || kind == Kind::LOW_NEEDS || kind == Kind::AGENDA;
}

// A present or a parcel that waits is told again whenever the game goes on.
void ForgetEarlier(const UINotification::Data& reminder) {
    if (reminder.type != Kind::NEW_PRODUCT && reminder.type != Kind::NEW_PRODUCT_ARRIVE) return;
    DAO::DAOExcel::Notificaciones->DeleteData([&](const DAO::Notificaciones& row) {
        return row.Type == int(reminder.type) && row.Title == reminder.title && row.Des == reminder.des;
    });
}

// At once: whoever leaves before it is read finds it on the phone.
void Archive(const UINotification::Data& data) {
    if (!DAO::DAOExcel::Notificaciones || IsTrueForAMoment(data.type)) return;
    ForgetEarlier(data);
    DAO::Notificaciones& row = *DAO::DAOExcel::Notificaciones->New();
    row.Id_savegame = Engine::GetSavegame();
    row.Title = data.title;
    row.Des = data.des;
    row.Type = int(data.type);
    row.FromRelation = data.fromRelation;
    row.ToRelation = data.toRelation;
    row.DeliveryDate = data.deliveryDate;
    row.Good_comment = data.good_comment;
    row.Bad_comment = !data.good_comment;
    row.Color = int(data.color);
    DAO::Remember(row);
}

}  // namespace

void UINotificationsManager::Awake() {
    notification->manager = this;
    Listen(Message<EventDisableNotification>(),
           [this](const EventDisableNotification& message) { DeleteNotificationByType(Kind(message.type)); });
}

// What happened while the player was out waits until he is home.
void UINotificationsManager::Init() {
    notification->GetObject().SetActive(false);
}

void UINotificationsManager::ForgetAll() {
    queueNotifications.clear();
    notification->HideAll();
}

static const DAO::WhenAnotherGameBegins forget([] {
    const Ref<UIController>& screens = UIController::instance;
    if (screens && screens->uiNotificationsManager) screens->uiNotificationsManager->ForgetAll();
});

bool UINotificationsManager::IsWelcome(const UINotification::Data& data) const {
    if (!Game::instance || data.type == Kind::SOCIAL_NETWORK_POST) return false;
    const bool isMarriage = data.type == Kind::RELATION_CHANGE &&
                            data.des == LocaleManager::getLiteral("_noti_new_relation_Married");
    return Loader::Here().news || isMarriage;
}

void UINotificationsManager::EnqueueNotification(UINotification::Data data) {
    if (!IsWelcome(data)) return;
    Archive(data);
    queueNotifications.push_back(std::move(data));
}

void UINotificationsManager::EnqueueAndReplaceNotification(UINotification::Data data) {
    if (!IsWelcome(data)) return;
    DeleteNotificationByType(data.type);
    EnqueueNotification(std::move(data));
}

void UINotificationsManager::DeleteNotificationByType(Kind type) {
    std::erase_if(queueNotifications, [type](const UINotification::Data& data) { return data.type == type; });
    notification->DisableAllActive(type);
}

bool UINotificationsManager::IsQueued(Kind type) const {
    return std::any_of(queueNotifications.begin(), queueNotifications.end(),
                       [type](const UINotification::Data& data) { return data.type == type; });
}
bool UINotificationsManager::IsQueued(Kind type, std::int64_t vidstar) const {
    return std::ranges::any_of(queueNotifications, [=](const UINotification::Data& data) {
        return data.type == type && data.vidstar == vidstar;
    });
}

// News never lie over what one must click: they slide out while a screen, a popup or a round menu is open, or
// a mission is done.
void UINotificationsManager::MakeRoom() {
    constexpr float outOfSight = 360;
    const Ref<UIController>& screens = UIController::instance;
    const bool isInTheWay = screens && (screens->IsThereScreenVisible() || screens->IsTherePopupVisible() ||
                                        screens->IsCicleMenuVisible() || UISpawner::IsBannerShown());
    if (std::exchange(isAside_, isInTheWay) != isInTheWay)
        GetObject().NeedComponent<Widget>().MoveTo(vec2(isInTheWay ? outOfSight : 0, 0));
}

void UINotificationsManager::Update() {
    MakeRoom();
    if (queueNotifications.empty() || Time::RealNow() <= last_time_show) return;
    if (UIController::instance && !UIController::instance->IsThereScreenVisible()) ShowNextNotification();
}

void UINotificationsManager::ShowNextNotification() {
    if (queueNotifications.empty()) return;
    SceneObject& panel = notification->GetObject();
    panel.SetActive(Loader::IsInHouse());
    panel.NeedComponent<Widget>().alpha = 1;
    if (!panel.IsActive() || !notification->is_avaible_slot()) return;
    last_time_show = Time::RealNow();
    const UINotification::Data next = std::move(queueNotifications.front());
    queueNotifications.pop_front();
    notification->Show(next);
}
