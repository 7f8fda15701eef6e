#include "simulation/channel/NetworkDAO.h"

#include <algorithm>
#include <cmath>

#include "data/DAOExcel.h"
#include "data/Derived.h"
#include "data/tables/Channel.h"
#include "data/tables/Network.h"
#include "data/tables/Network_user.h"
#include "data/tables/Story.h"
#include "data/tables/Video.h"
#include "platform/render/Picture.h"
#include "services/interface/Ui.h"
#include "services/messages/Messages.h"
#include "services/texts/LocaleManager.h"
#include "services/texts/ShortNumber.h"
#include "services/utilities/AssetsLoader.h"
#include "simulation/channel/AgendaDAO.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/channel/PostPlan.h"
#include "simulation/channel/SocialNetworkDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/engine/VidstarsEnums.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/shops/cooking/RestaurantPlan.h"
#include "simulation/stories/Story.h"
#include "simulation/stories/StoryDAO.h"
#include "simulation/stories/StoryFactory.h"
#include "simulation/vidstar/VidstarController.h"

using DAO::DAOExcel;

static constexpr std::int64_t bestNetwork = 5;
enum Goal { views = 0, events = 1, commissions = 2 };

// ---- Networks and their members.

bool NetworkDAO::AreNetworksOpen() {
    return Engine::Get()->current_house >= 3;
}

const std::vector<const DAO::Network*>& NetworkDAO::GetNetworks() {
    static DAO::Derived<std::vector<const DAO::Network*>> networks;
    return networks.Get(*DAOExcel::Network, [] { return DAOExcel::Network->FillData(); });
}

DAO::Link<const DAO::Network> NetworkDAO::GetNetwork(std::int64_t id) {
    return DAOExcel::Network->getByid(id);
}

DAO::Link<const DAO::Network> NetworkDAO::GetNetwork(const DAO::Channel& channel) {
    const auto member = GetNetworkChannel(channel.Id);
    return member ? GetNetwork(member->Id_network) : nullptr;
}

DAO::Link<const DAO::Network> NetworkDAO::FindBestNetwork(std::int64_t subs) {
    const DAO::Network* best = nullptr;
    for (const DAO::Network* network : DAOExcel::Network->fill())
        if (network->Req_min_subs < subs) best = network;
    return best;
}

std::string NetworkDAO::GetNetworkName(const DAO::Network* network) {
    return network ? LocaleManager::getLiteral(network->Name) : "";
}

std::shared_ptr<platform::Picture> NetworkDAO::GetNetworkSprite(const DAO::Network* network) {
    return network
               ? AssetsLoader::Instance()
                     .GetImage("Networks/icons_networks", platform::Join("icons_networks_", network->Id - 1))
                     .sprite
               : nullptr;
}

DAO::Link<DAO::Network_user> NetworkDAO::GetNetworkChannel(std::int64_t id_channel) {
    for (DAO::Network_user* member : DAOExcel::Network_user->fill())
        if (member->Id_savegame == Engine::savegame && member->Id_channel == id_channel && !member->Banned)
            return member;
    return nullptr;
}

DAO::Link<DAO::Network_user> NetworkDAO::GetNetworkChannelEvenIfBanned(std::int64_t id_network,
                                                                       std::int64_t id_channel) {
    for (DAO::Network_user* member : DAOExcel::Network_user->fill())
        if (member->Id_savegame == Engine::savegame && member->Id_channel == id_channel &&
            member->Id_network == id_network)
            return member;
    return nullptr;
}

NetworkDAO::Members NetworkDAO::GetAllNetworkUsers() {
    return DAOExcel::Network_user->fillById_savegame(Engine::savegame);
}

NetworkDAO::Members NetworkDAO::GetNetworkMembers(std::int64_t id_network) {
    return DAOExcel::Network_user->FillData(
        [&](const DAO::Network_user& member) {
            return member.Id_savegame == Engine::savegame && member.Id_network == id_network;
        },
        [](const DAO::Network_user& a, const DAO::Network_user& b) {
            return a.Month_views > b.Month_views ? -1 : a.Month_views < b.Month_views;
        });
}

DAO::Link<DAO::Network_user> NetworkDAO::GetNetworkStats(std::int64_t id_network) {
    DAO::Network_user* sums = DAOExcel::Network_user->New();
    for (const DAO::Network_user* member : GetNetworkMembers(id_network)) {
        sums->Month_views += member->Month_views;
        sums->Month_subs += member->Month_subs;
        sums->Month_videos += member->Month_videos;
        sums->Month_money += member->Month_money;
        sums->Month_events += member->Month_events;
        sums->Month_encargos += member->Month_encargos;
    }
    return sums;
}

bool NetworkDAO::ImInAnyNetwork(std::int64_t id_channel) {
    return GetNetworkChannel(id_channel) != nullptr;
}
bool NetworkDAO::ImInTheBestNetwork(std::int64_t id_channel) {
    const auto member = GetNetworkChannel(id_channel);
    return member && member->Id_network == bestNetwork;
}

// ---- Joining and leaving.

static bool IsPlayer(std::int64_t id_vidstar) {
    return Engine::Get()->vidstar->GetID() == id_vidstar;
}

// Posts on the social wall that a channel has joined or left a network.
static void Post(const DAO::Network_user& member, std::string_view textKey, std::string_view weightKey,
                 float date) {
    const std::int64_t weight = PostPlan::Of("network", weightKey, {0, 0, 70}).weight;
    Engine::Get()->socialNetworkDAO->CreateNewRowNetwork(member, textKey, weight, Socialmedia_Type::network,
                                                         date);
}

static void JoinAndTell(std::int64_t id_channel, std::int64_t id_vidstar, std::int64_t id_network,
                        float cpmBefore) {
    NetworkDAO::InternalJoinNetwork(id_channel, id_vidstar, id_network);
    if (ChannelDAO::GetCPM() > cpmBefore) Ui::ShowPopupCPM();
}

static float IndemnityOf(const DAO::Network_user& member) {
    return float(member.Id_network * 1000 - 1000);
}

static std::string TellIndemnity(const DAO::Network_user& member) {
    const float indemnity = IndemnityOf(member);
    return indemnity > 0 ? LocaleManager::getLiteral("_confirm_change_network_indemnizacion", "money",
                                                     LocaleManager::formatMoney(indemnity, 0))
                         : "";
}

// Asks the player whether to leave the network. If the player agrees and can pay the indemnity, ends the
// membership and calls `left` with the advertising rate (CPM) that the channel had as a member.
static void AskToLeave(const DAO::Network_user& member, const std::string& question,
                       std::function<void(float cpmBefore)> left) {
    const float indemnity = IndemnityOf(member);
    const auto answered = [indemnity, id = std::int64_t(member.Id), left = std::move(left)](bool accepted) {
        DAO::Network_user* old = DAOExcel::Network_user->getByid(id);
        if (!accepted || !old || old->Banned) return;
        Engine& engine = *Engine::Get();
        if (indemnity > 0 && !engine.SpendMoney(indemnity))
            return Ui::ShowAlertPopup(LocaleManager::getLiteral("_shop_no_money_desc"));
        const float cpmBefore = ChannelDAO::GetCPM();
        old->Banned = 1;
        old->Date_banned = engine.current_day;
        Post(*old, "social_network_change", "social_network_fired", old->Date_banned);
        engine.storyFactory->RemovePendingNetworkStories(true);
        left(cpmBefore);
    };
    Ui::AskBeforeLoss(question, LocaleManager::getLiteral("network_leave"),
                      LocaleManager::getLiteral("network_stay"), answered);
}

void NetworkDAO::LeaveNetwork(const DAO::Network_user& member, const std::function<void()>& left) {
    std::string question = LocaleManager::getLiteral("_confirm_abandon_network");
    LocaleManager::AddSentence(question, TellIndemnity(member));
    AskToLeave(member, question, [left](float) {
        EventMessagingManager::TriggerEvent(EventUpdateNewNetwork());
        if (left) left();
    });
}

void NetworkDAO::JoinNetwork(std::int64_t id_vidstar, std::int64_t id_channel, std::int64_t id_network,
                             const OnNetworkJoined& callback) {
    JoinNetwork(GetNetworkChannel(id_channel), id_channel, id_vidstar, id_network, callback);
}

void NetworkDAO::JoinNetwork(DAO::Network_user* current, std::int64_t id_channel, std::int64_t id_vidstar,
                             std::int64_t id_network, const OnNetworkJoined& callback) {
    if (current) {
        if (current->Id_network == id_network || current->Id_network < 1 || current->Banned) return;
        if (IsPlayer(id_vidstar)) {
            std::string question = LocaleManager::getLiteral("_confirm_change_network");
            if (const std::string indemnity = TellIndemnity(*current); !indemnity.empty())
                question += "\n" + indemnity;
            AskToLeave(*current, question, [=](float cpmBefore) {
                JoinAndTell(id_channel, id_vidstar, id_network, cpmBefore);
                if (callback) callback();
            });
        } else {  // a rival only leaves now, and joins a network when it grows next time
            Post(*current, "social_network_change", "social_network_fired", Engine::Get()->current_day);
            current->Delete();
        }
        return;
    }
    if (!IsPlayer(id_vidstar)) {
        InternalJoinNetwork(id_channel, id_vidstar, id_network);
        if (callback) callback();
        return;
    }
    Ui::ShowConfirmPopup(LocaleManager::getLiteral("_confirm_enter_network"),
                         LocaleManager::getLiteral("_aceptar"), LocaleManager::getLiteral("_cancel"),
                         [=](bool accepted) {
                             if (!accepted || GetNetworkChannel(id_channel)) return;
                             JoinAndTell(id_channel, id_vidstar, id_network, ChannelDAO::GetCPM());
                             if (callback) callback();
                         });
}

void NetworkDAO::InternalJoinNetwork(std::int64_t id_channel, std::int64_t id_vidstar,
                                     std::int64_t id_network) {
    DAO::Network_user& member = *DAOExcel::Network_user->New();
    member.Id_savegame = Engine::savegame;
    member.Id_channel = id_channel;
    member.Id_vidstar = id_vidstar;
    member.Id_network = id_network;
    member.Join_date = Engine::Get()->current_day;
    member.Save();
    if (!IsPlayer(id_vidstar)) return;
    Engine::Get()->storyFactory->RemovePendingNetworkStories(true);
    Engine::Get()->narrativa->OnJoinedNetworkEvent();
    EventMessagingManager::TriggerEvent(EventUpdateNewNetwork());
    Post(member, "social_network_hired", "social_network_hired", 0);
}

void NetworkDAO::banned(DAO::Network_user& member, const DAO::Network& network) {
    member.Banned = 1;
    member.Date_banned = Engine::Get()->current_day;
    Ui::Say({.title = GetNetworkName(&network),
             .text = LocaleManager::getLiteral("_banned_from_network"),
             .picture = GetNetworkSprite(&network)});
    if (IsPlayer(member.Id_vidstar)) Engine::Get()->storyFactory->RemovePendingNetworkStories(true);
    Post(member, "social_network_fired", "social_network_fired", member.Date_banned);
}

void NetworkDAO::DeleteBanneds() {
    const float forgotten = Engine::Get()->current_day - days_banned_time;
    DAOExcel::Network_user->DeleteData([&](const DAO::Network_user& member) {
        return member.Id_savegame == Engine::savegame && member.Banned > 0 && member.Date_banned < forgotten;
    });
}

// ---- Monthly goals.

static int GoalOf(const DAO::Network& network, int month) {
    const int goals =
        (network.Cond_views_month > 0) + (network.Cond_events_month > 0) + (network.Cond_encargos_month > 0);
    return goals ? month % goals : Goal::views;
}

static int ThisMonth() {
    return AgendaDAO::GetMonthFromDate(Engine::Get()->current_day);
}

// False for a cook in a month with a contest of the story, because nobody invites a guest chef meanwhile.
static bool AreEventsOffered(float dayOfTheMonth) {
    const float monthBegan =
        std::floor(dayOfTheMonth) + 1 - float(LocaleManager::getDateTime(dayOfTheMonth).Day);
    return Engine::GetChannelType() != ChannelType::Cocina || !RestaurantPlan::IsContest(monthBegan);
}

static bool HasReached(int goal, const DAO::Network_user& member, const DAO::Network& network,
                       float dayOfTheMonth) {
    switch (goal) {
        case Goal::events:
            return member.Month_events >= network.Cond_events_month || !AreEventsOffered(dayOfTheMonth);
        case Goal::commissions:
            return member.Month_encargos >= network.Cond_encargos_month;
        default:
            return member.Month_views >= network.Cond_views_month;
    }
}

static int MonthsSinceJoining(const DAO::Network_user& member) {
    const CalendarDate joined = LocaleManager::getDateTime(member.Join_date);
    const CalendarDate today = LocaleManager::getDateTime(Engine::Get()->current_day);
    return (today.Year - joined.Year) * 12 + today.Month - joined.Month;
}

bool NetworkDAO::IsOnTrial(const DAO::Network_user& member) {
    return MonthsSinceJoining(member) == 0;
}

// Adds what the player has done while out. The network says thanks only at home, which may be in the next
// month: then it counts there, too, but that month has another goal.
static void CountWhatAwaitsThanks(DAO::Network_user& member) {
    for (const Story* story : Engine::Get()->storyFactory->activeStories)
        if (story->data && story->data->Network > 0 && story->AwaitsThanks())
            ++(StoryDAO::IsCommission(*story->data) ? member.Month_encargos : member.Month_events);
}

void NetworkDAO::ResetMonthlyStats() {
    const Members members = GetAllNetworkUsers();
    const int monthThatEnded = ThisMonth() - 1;  // 0 is December
    const float yesterday = Engine::Get()->current_day - 1;
    for (DAO::Network_user* member : members) {
        if (member->Banned || !IsPlayer(member->Id_vidstar)) continue;
        const auto network = GetNetwork(member->Id_network);
        if (!network) continue;
        CountWhatAwaitsThanks(*member);
        if (MonthsSinceJoining(*member) <= 1) {  // the member hasn't had a whole month yet
            Ui::Say({.title = LocaleManager::getLiteral("_atention"),
                     .text = LocaleManager::getLiteral("_alert_1mes_from_network"),
                     .picture = GetNetworkSprite(network)});
        } else if (!HasReached(GoalOf(*network, monthThatEnded), *member, *network, yesterday)) {
            banned(*member, *network);
        }
    }
    for (DAO::Network_user* member : members) {
        member->Month_views = member->Month_subs = member->Month_videos = 0;
        member->Month_events = member->Month_encargos = 0;
        member->Month_money = 0;
    }
    EventMessagingManager::TriggerEvent(EventUpdateNewNetwork());
}

DAO::Link<DAO::Network_user> NetworkDAO::UpdateNetworkMemberStats(std::int64_t id_channel, std::int64_t views,
                                                                  std::int64_t subs, float money) {
    const auto member = GetNetworkChannel(id_channel);
    if (!member) return nullptr;
    member->Month_views += views;
    member->Month_subs += subs;
    member->Month_videos += 1;
    member->Month_money += money;
    EventMessagingManager::TriggerEvent(EventUpdateNewNetwork());
    return member;
}

int NetworkDAO::NetworkCondition(const DAO::Network* network) {
    return network ? GoalOf(*network, ThisMonth()) : Goal::views;
}

bool NetworkDAO::WishesEvents(const DAO::Network_user& member) {
    return NetworkCondition(GetNetwork(member.Id_network)) == Goal::events;
}

struct GoalText {
    std::string_view name, label;
    std::int64_t DAO::Network::* value;
};
static const GoalText& TextOf(const DAO::Network& network) {
    static constexpr GoalText texts[] = {{"views", "visualizations", &DAO::Network::Cond_views_month},
                                         {"events", "events", &DAO::Network::Cond_events_month},
                                         {"encargos", "encargos", &DAO::Network::Cond_encargos_month}};
    return texts[NetworkDAO::NetworkCondition(&network)];
}

static std::string GoalLiteral(const DAO::Network& network, std::string_view part) {
    const GoalText& text = TextOf(network);
    return LocaleManager::getLiteral(platform::Join("Network_", text.name, "_month_", part), text.label,
                                     ShortNumber(double(network.*text.value)));
}

std::string NetworkDAO::getTitle(const DAO::Network& network) {
    return GoalLiteral(network, "title");
}
std::string NetworkDAO::getDesc(const DAO::Network& network) {
    return GoalLiteral(network, "desc");
}
std::string NetworkDAO::getProgress(const DAO::Network& network) {
    return GoalLiteral(network, "progress");
}

bool NetworkDAO::isCompleted(const DAO::Network_user& member) {
    const auto network = GetNetwork(member.Id_network);
    return !network || HasReached(NetworkCondition(network), member, *network, Engine::Get()->current_day);
}

std::int64_t NetworkDAO::CalcularMulta(const DAO::Video* video) {
    const auto engine = Engine::Get();
    return video && engine ? video->Copyright * engine->vidstar->mainLevel * 4 : 240;
}
