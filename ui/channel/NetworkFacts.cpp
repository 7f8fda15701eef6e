/*
 * Writes one video network's name, picture, pay and goals into the widgets of a template. The
 * goals come from a table of member pointers, so one loop handles the tag, the text, the wanted
 * amount and the reached amount of each. NetworkDAO tells which goal counts this month. With a
 * member given, the tags also show that member's progress by colour and icon.
 */
#include "ui/channel/NetworkFacts.h"

#include "data/tables/Network.h"
#include "data/tables/Network_user.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/Tag.h"
#include "services/texts/LocaleManager.h"
#include "services/texts/ShortNumber.h"
#include "simulation/channel/NetworkDAO.h"

using namespace platform;

COMPONENT(NetworkFacts, icon, title, cpm, strike_protection, cond_views, cond_events, cond_encargos,
          cond_subs, onlyThisMonth)

namespace {

// One goal as a row of the table. The pointers name fields, not values: Fill applies them to
// itself, to the network and to the member it was given.
struct Goal {
    Ref<Tag> NetworkFacts::* tag;
    std::string_view text;
    std::int64_t DAO::Network::* wanted;
    std::int64_t DAO::Network_user::* reached;
};
// `NetworkDAO::NetworkCondition` returns the index of this month's goal in this list, from 0 to 2, so keep
// the first three in this order.
constexpr Goal goals[] = {{&NetworkFacts::cond_views, "network_goal_views", &DAO::Network::Cond_views_month,
                           &DAO::Network_user::Month_views},
                          {&NetworkFacts::cond_events, "network_goal_events",
                           &DAO::Network::Cond_events_month, &DAO::Network_user::Month_events},
                          {&NetworkFacts::cond_encargos, "network_goal_requests",
                           &DAO::Network::Cond_encargos_month, &DAO::Network_user::Month_encargos},
                          {&NetworkFacts::cond_subs, "network_goal_subs", &DAO::Network::Cond_subs_month,
                           &DAO::Network_user::Month_subs}};

}  // namespace

void NetworkFacts::Fill(const DAO::Network& network, const DAO::Network_user* member) {
    icon->picture = NetworkDAO::GetNetworkSprite(&network);
    title->text = NetworkDAO::GetNetworkName(&network);
    cpm->text =
        LocaleManager::getLiteral("network_ad_money", "n", LocaleManager::formatNumber(network.Cpm, 1));
    strike_protection->text = LocaleManager::getLiteral(
        "network_strike_help", "n", LocaleManager::Percent(Join(network.Strike_protection)));

    // A reference into the table, so that the loop can recognise this goal by its address. The
    // subscriber goal, at index 3, is never the one.
    const Goal& thisMonth = goals[NetworkDAO::NetworkCondition(&network)];
    for (const Goal& goal : goals) {
        const Ref<Tag>& tag = this->*goal.tag;
        if (!tag) continue;
        const std::int64_t wanted = network.*goal.wanted;
        // A wanted amount of zero means the network has no such goal, and its tag is hidden. With
        // onlyThisMonth set, the other goals are hidden as well.
        Show(tag, wanted > 0 && (!onlyThisMonth || &goal == &thisMonth));
        tag->text =
            LocaleManager::getLiteral(goal.text, "n",
                                      member ? ShortProgress(double(member->*goal.reached), double(wanted))
                                             : ShortNumber(double(wanted)));
        // Without a member there is no progress to judge, so the tag keeps the kind and icon it
        // had.
        if (!member) continue;
        const bool isReached = member->*goal.reached >= wanted;
        // In a month with a contest, a cook's network doesn't insist on events.
        const bool isDue = &goal == &thisMonth && !NetworkDAO::isCompleted(*member);
        // Reached wins over due: 500 of 400 is good even in the month that asks for it. A goal
        // that is short warns only if it is this month's and the member hasn't completed the
        // month.
        tag->kind = isReached ? TagKind::Good : isDue ? TagKind::Warn : TagKind::Plain;
        tag->icon = isReached ? "check" : isDue ? "goal" : "";
    }
}

std::string NetworkFacts::TextForNone() {
    return LocaleManager::getLiteral(NetworkDAO::AreNetworksOpen() ? "_actualmente_no_perteneces"
                                                                   : "_networks_hasta_casa4");
}
