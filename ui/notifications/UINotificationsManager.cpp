#include "ui/notifications/UINotificationsManager.h"

#include "data/DAOExcel.h"
#include "data/WhenAnotherGameBegins.h"
#include "data/tables/Company_data.h"
#include "data/tables/Notificaciones.h"
#include "data/tables/NotificacionesQueries.h"
#include "data/tables/Video.h"
#include "platform/core/Time.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/Widget.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "services/messages/Messages.h"
#include "services/startup/Loader.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelScreens.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/Collaborators.h"
#include "simulation/market/CompanyDAO.h"
#include "simulation/market/DeliverySystem.h"
#include "simulation/scene/Game.h"
#include "simulation/vidstar/VidstarDAO.h"
#include "ui/framework/CardNews.h"
#include "ui/framework/UIController.h"
#include "ui/hud/UIGame.h"
#include "ui/hud/menus/UISpawner.h"
#include "ui/notifications/UINotificationBox.h"

using namespace platform;
using Kind = UINotification::EType;

COMPONENT(UINotificationsManager, notification)

namespace {

// News such as "You are hungry" aren't kept on the phone, because they would be wrong later.
bool IsTrueForAMoment(Kind kind) {
    return kind == Kind::LOW_MORALE_CONTENT || kind == Kind::LOW_MORALE_PUBLISH ||
           kind == Kind::LOW_MORALE_EXPOSURE || kind == Kind::LOW_NEEDS || kind == Kind::AGENDA;
}

// News of a parcel to open are blue, and news of what was in one are green. The title says nothing here:
// saved news keep the language they were written in.
bool AsksToOpenParcel(Kind type, UINotification::eventcolor color) {
    return type == Kind::NEW_PRODUCT_ARRIVE && color == UINotification::eventcolor::blue;
}

// Deletes earlier news of a present or of a parcel to open, so that the phone doesn't list them twice. News
// of what was in an opened parcel stay.
void ForgetEarlier(Kind type) {
    if (type != Kind::NEW_PRODUCT && type != Kind::NEW_PRODUCT_ARRIVE) return;
    DAO::DAOExcel::Notificaciones->DeleteData([type](const DAO::Notificaciones& row) {
        return row.Type == int(type) &&
               (type == Kind::NEW_PRODUCT || AsksToOpenParcel(type, UINotification::eventcolor(row.Color)));
    });
}

// Unread news of these kinds aren't shown again after loading: the game tells them anew by itself, or they
// no longer matter.
bool ComesBackItself(const DAO::Notificaciones& row) {
    const auto kind = Kind(row.Type);
    return kind == Kind::NEW_PRODUCT || kind == Kind::NEW_PRODUCT_ARRIVE ||
           (kind == Kind::END_CONTRACT && Engine::Get()->collaborators->GetContract(row.About)) ||
           kind == Kind::PC_HEALTH || kind == Kind::BUFF || kind == Kind::DEBUFF ||
           kind == Kind::SYSTEM_ALERT;
}

// The `Waittime` of news that stay until the player closes them. Once news were read, it is 0.
constexpr float untilDismissed = -1;

// Some of the screens that open at a click on the news. `ReactionTo` opens the others.
constexpr std::pair<Kind, EPopup> pages[] = {{Kind::TALENT_POINT, EPopup::Talents},
                                             {Kind::NEW_CARDS, EPopup::CardsAlbum},
                                             {Kind::COMPANY, EPopup::Networks},
                                             {Kind::MONEY, EPopup::WeeklyExpenses}};

using Reaction = std::function<void(ShownNews&)>;

// Returns what a click on the news does, even if they are old. The result is empty if a click does nothing,
// or if `callback` says what it does.
Reaction ReactionTo(const UINotification::Data& news) {
    if (const auto company = news.type == Kind::COMPANY ? CompanyDAO::GetCompanyById(news.vidstar) : nullptr)
        return [name = company->Name](ShownNews& shown) {
            if (!UIController::instance->uiGame->LetsScreenOpen()) return;
            Ui::ShowScreen(NetworksPage{name});
            shown.HideNotification(2);
        };
    for (const auto& [about, page] : pages)
        if (news.type == about)
            return [page](ShownNews& shown) {
                if (Ui::OpenFromNews(page)) shown.HideNotification(2);
            };
    if (news.type == Kind::LEVEL_UP) return [](ShownNews&) { UIController::instance->ShowReachedLevel(); };
    if (news.type == Kind::NEW_PRODUCT && !CardPresent().empty())
        return [](ShownNews&) { UnwrapCardPresent(); };
    if (AsksToOpenParcel(news.type, news.color) && Engine::Get()->deliverySystem->isShowing)
        return [](ShownNews&) { DeliverySystem::ShowBox(); };
    if (news.type == Kind::VIDEO_STRIKE)
        return [](ShownNews& shown) {
            Ui::ShowScreen(ChannelPage{.findInfraction = true});
            shown.HideNotification(2);
        };
    if (news.type == Kind::MODERATION_FINISH && DAO::DAOExcel::Video->getByid(news.video))
        return [video = news.video](ShownNews& shown) {
            Ui::ShowScreen(VideoToShow{DAO::DAOExcel::Video->getByid(video), true});
            shown.HideNotification(2);
        };
    if (news.type == Kind::END_CONTRACT && news.vidstar)
        return [teammate = news.vidstar](ShownNews& shown) {
            Ui::ShowProfile(VidstarDAO::GetVidstarController(teammate).Get());
            shown.HideNotification(2);
        };
    return {};
}

UINotification::Data NewsOf(const DAO::Notificaciones& row) {
    UINotification::Data news{Kind(row.Type)};
    news.title = row.Title;
    news.des = row.Des;
    news.fromRelation = int(row.FromRelation);
    news.toRelation = int(row.ToRelation);
    news.until = row.DeliveryDate;
    news.good_comment = row.Good_comment != 0;
    news.color = UINotification::eventcolor(row.Color);
    news.icon = row.Icon;
    news.on_top = row.Waittime == untilDismissed;
    news.waitTime = std::max(row.Waittime, 0.f);
    news.row = row.Id;
    news.vidstar = news.video = row.About;  // the type of the news says which one it is
    news.callback = [](ShownNews& shown) { shown.HideNotification(2); };
    return news;
}

// Returns the number of the video or the person that the news are about.
std::int64_t AboutOf(const UINotification::Data& news) {
    return news.video ? news.video : news.vidstar;
}

// Adds the news to the phone's list at once. A save then contains them even if the player hasn't read them.
void Archive(UINotification::Data& data) {
    if (!DAO::DAOExcel::Notificaciones || IsTrueForAMoment(data.type)) return;
    ForgetEarlier(data.type);
    DAO::Notificaciones& row = *DAO::DAOExcel::Notificaciones->New();
    row.Id_savegame = Engine::GetSavegame();
    row.Title = data.title;
    row.Des = data.des;
    row.Type = int(data.type);
    row.FromRelation = data.fromRelation;
    row.ToRelation = data.toRelation;
    row.DeliveryDate = data.until;
    row.Good_comment = data.good_comment;
    row.Bad_comment = !data.good_comment;
    row.Color = int(data.color);
    row.Icon = data.icon;
    row.About = AboutOf(data);
    // After loading, only the sender of news with an `UpdateCallback` knows whether they are still true.
    row.Waittime = data.UpdateCallback ? 0 : data.waitTime > 0 ? data.waitTime : untilDismissed;
    DAO::Remember(row);
    data.row = row.Id;
}

}  // namespace

void UINotificationsManager::Awake() {
    notification->manager = this;
    Listen(Message<EventDisableNotification>(),
           [this](const EventDisableNotification& message) { DeleteNotificationByType(Kind(message.type)); });
}

// Shows the panel in a new scene only at home, and only if there are news from before. The next news show it,
// too.
void UINotificationsManager::Init() {
    notification->GetObject().SetActive(Loader::IsInHouse() && !notification->ActiveNotifications.empty());
}

void UINotificationsManager::ForgetAll() {
    queueNotifications.clear();
    for (const auto& box : notification->ActiveNotifications)
        if (box) box->data.row = 0;  // the row belongs to the last game, where it stays unread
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

void UINotificationsManager::TakeAwaySame(const UINotification::Data& news) {
    const auto isSame = [&](const UINotification::Data& one) {
        return one.type == news.type && one.title == news.title && one.des == news.des &&
               AboutOf(one) == AboutOf(news);  // two people may have the same name
    };
    std::erase_if(queueNotifications, isSame);
    for (const auto& box : std::vector(notification->ActiveNotifications))
        if (box && isSame(box->data)) box->HideNotification(0);
    DAO::DAOExcel::Notificaciones->DeleteData([&](const DAO::Notificaciones& row) {
        return row.Type == int(news.type) && row.Title == news.title && row.Des == news.des &&
               row.About == AboutOf(news);
    });
}

void UINotificationsManager::EnqueueNotification(UINotification::Data data) {
    if (!IsWelcome(data)) return;
    if (data.joinsEarlier) TakeAwaySame(data);
    // Take away what was told about this friend before, because "Now: Friend" is wrong after the next step.
    if (data.type == Kind::RELATION_CHANGE) DeleteNotificationByType(data.type, data.vidstar);
    Archive(data);
    queueNotifications.push_back(std::move(data));
}

void UINotificationsManager::NoteRead(const UINotification::Data& data) {
    const auto row = data.row ? DAO::DAOExcel::Notificaciones->getByid(data.row) : nullptr;
    if (row) row->Waittime = 0;
}

bool UINotificationsManager::IsTold(const DAO::Notificaciones& row) const {
    return std::ranges::count(queueNotifications, row.Id, &UINotification::Data::row) > 0 ||
           std::ranges::any_of(notification->ActiveNotifications,
                               [&](const auto& box) { return box && box->data.row == row.Id; });
}

void UINotificationsManager::React(ShownNews& shown, const UINotification::Data& news) {
    const Reaction own = ReactionTo(news), reaction = own ? own : news.callback;
    if (reaction) reaction(shown);
}

bool UINotificationsManager::LeadsOn(const DAO::Notificaciones& row) {
    return Loader::IsInHouse() && !Tutorial::IsRunning() && ReactionTo(NewsOf(row));
}

void UINotificationsManager::Follow(std::int64_t id) {
    struct Line : ShownNews {  // stands for news that are no longer at the side
        void HideNotification(float) override {}
        void SetDescription(std::string) override {}
    } line;
    const auto row = DAO::DAOExcel::Notificaciones->getByid(id);
    if (!row || !LeadsOn(*row)) return;
    for (const Ref<UINotificationBox>& box : std::vector(notification->ActiveNotifications))
        if (box && box->data.row == id) return React(*box, box->data);
    std::erase_if(queueNotifications, [id](const UINotification::Data& data) { return data.row == id; });
    row->Waittime = 0;
    React(line, NewsOf(*row));
}

void UINotificationsManager::TellUnreadAgain() {
    for (const DAO::Notificaciones* row : DAO::DAOExcel::Notificaciones->fill())
        if (row->Waittime != 0 && !ComesBackItself(*row) && !IsTold(*row))
            queueNotifications.push_back(NewsOf(*row));
}

void UINotificationsManager::EnqueueAndReplaceNotification(UINotification::Data data) {
    if (!IsWelcome(data)) return;
    DeleteNotificationByType(data.type);
    EnqueueNotification(std::move(data));
}

void UINotificationsManager::DeleteNotificationByType(Kind type, std::int64_t vidstar) {
    std::erase_if(queueNotifications, [=](const UINotification::Data& data) {
        const bool isMeant = UINotification::IsAbout(data, type, vidstar);
        if (isMeant) NoteRead(data);
        return isMeant;
    });
    notification->DisableAllActive(type, vidstar);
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

// Slides the news out while a screen, a popup, a round menu, a minigame or a mission's banner is shown, so
// that they don't cover what the player must click or see.
void UINotificationsManager::MakeRoom(float seconds) {
    constexpr float outOfSight = 360;
    const Ref<UIController>& screens = UIController::instance;
    const bool isInTheWay =
        screens && (screens->IsThereSomePopupOrScreenVisible() || UISpawner::IsBannerShown());
    if (std::exchange(isAside_, isInTheWay) != isInTheWay || seconds == 0)
        GetObject().NeedComponent<Widget>().MoveTo(vec2(isInTheWay ? outOfSight : 0, 0), seconds);
}

// A page may have opened while the news were hidden. They don't slide over it now.
void UINotificationsManager::OnEnable() {
    MakeRoom(0);
}

void UINotificationsManager::Update() {
    MakeRoom(Style::screenComes);
    if (queueNotifications.empty() || Time::RealNow() <= last_time_show) return;
    if (UIController::instance && !UIController::instance->IsThereScreenVisible()) ShowNextNotification();
}

void UINotificationsManager::ShowNextNotification() {
    if (queueNotifications.empty()) return;
    SceneObject& panel = notification->GetObject();
    panel.SetActive(Loader::IsInHouse());
    panel.NeedComponent<Widget>().alpha = 1;
    if (!panel.IsActive()) return;
    if (!notification->is_avaible_slot()) return notification->PutAwayOldest();
    last_time_show = Time::RealNow();
    const UINotification::Data next = std::move(queueNotifications.front());
    queueNotifications.pop_front();
    notification->Show(next);
}
