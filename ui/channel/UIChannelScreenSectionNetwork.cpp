#include "ui/channel/UIChannelScreenSectionNetwork.h"

#include "data/tables/Channel.h"
#include "data/tables/Network.h"
#include "data/tables/Network_user.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/VirtualList.h"
#include "services/texts/ShortNumber.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/NetworkDAO.h"
#include "ui/channel/NetworkFacts.h"
#include "ui/channel/UIBoxMember.h"
#include "ui/channel/UIBoxNetwork.h"
#include "ui/channel/UIChannelScreen.h"
#include "ui/input/GamepadGUIController.h"
#include "ui/input/InputEventManager.h"

using namespace platform;

COMPONENT(UIChannelScreenSectionNetwork, panelList, panelNetwork, panelNoNetworksUnlocked, networksContainer,
          membersContainer, panelListButton, panelAbandonNetworkButton, facts, stats_views, stats_subs,
          stats_videos, stats_money)

static DAO::Link<DAO::Network_user> OwnMembership() {
    return NetworkDAO::GetNetworkChannel(ChannelDAO::getChannel()->Id);
}

void UIChannelScreenSectionNetwork::Awake() {
    Listen(panelListButton->clicked, [this] { ButtonBackToList(); });
    Listen(panelAbandonNetworkButton->clicked, [this] { ButtonAbandonarNetwork(); });
}

void UIChannelScreenSectionNetwork::OnEnable() {
    const auto pressesButton = [this](Event<>& key, Ref<Button> button) {
        ListenWhileEnabled(key, [this, button] {
            SceneObject& screen = GetObject().FindComponentAbove<UIChannelScreen>()->GetObject();
            if (button->IsActive() && GamepadGUIController::HasTheSay(screen)) button->Click();
        });
    };
    pressesButton(InputEventManager::OnAlt1, panelAbandonNetworkButton);
    pressesButton(InputEventManager::OnAlt2, panelListButton);
}

void UIChannelScreenSectionNetwork::FillData(DAO::Channel&) {
    FillPanel(false);
}

void UIChannelScreenSectionNetwork::FillPanel(bool list_panel) {
    const bool isOpen = NetworkDAO::AreNetworksOpen();
    const auto netuser = OwnMembership();
    list_panel |= !netuser;
    Show(panelNoNetworksUnlocked, !isOpen);
    Show(panelList, isOpen && list_panel);
    Show(panelNetwork, isOpen && !list_panel);
    if (!isOpen) return;
    if (list_panel)
        FillListPanel();
    else
        FillNetworkPanel(*netuser);
    GamepadGUIController::instance->ResetPanel();
}

// Returns a function that fills the panel again if this page is still shown.
std::function<void()> UIChannelScreenSectionNetwork::ThenFill(bool list_panel) {
    return [self = Ref<UIChannelScreenSectionNetwork>(this), list_panel] {
        if (self && self->IsActive()) self->FillPanel(list_panel);
    };
}

void UIChannelScreenSectionNetwork::FillListPanel() {
    networksContainer->Show(int(NetworkDAO::GetNetworks().size()), [this](int index, SceneObject& row) {
        const DAO::Network& network = *NetworkDAO::GetNetworks()[std::size_t(index)];
        row.name = NetworkDAO::GetNetworkName(&network);
        row.NeedComponent<UIBoxNetwork>().Fill(network, *ChannelDAO::getChannel(), ThenFill(false));
    });
    networksContainer->ScrollTo(0);
}

void UIChannelScreenSectionNetwork::FillNetworkPanel(const DAO::Network_user& netuser) {
    if (const auto network = NetworkDAO::GetNetwork(netuser.Id_network)) facts->Fill(*network, &netuser);
    members_ = NetworkDAO::GetNetworkMembers(netuser.Id_network);
    membersContainer->Show(int(members_.size()), [this](int index, SceneObject& row) {
        row.NeedComponent<UIBoxMember>().Fill(index + 1, *members_[std::size_t(index)]);
    });
    membersContainer->ScrollTo(0);
    const DAO::Network_user& sums = *NetworkDAO::GetNetworkStats(netuser.Id_network);
    stats_views->text = ShortNumberReached(double(sums.Month_views));
    stats_subs->text = ShortNumberReached(double(sums.Month_subs));
    stats_videos->text = ShortNumberReached(double(sums.Month_videos));
    stats_money->text = "$" + ShortNumberReached(sums.Month_money);
}

void UIChannelScreenSectionNetwork::ButtonBackToList() {
    FillPanel(true);
}

void UIChannelScreenSectionNetwork::ButtonAbandonarNetwork() {
    if (const auto netuser = OwnMembership()) NetworkDAO::LeaveNetwork(*netuser, ThenFill(true));
}
