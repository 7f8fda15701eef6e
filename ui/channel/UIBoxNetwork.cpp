/*
 * Shows one network with its facts and a join button whose state depends on the channel's standing
 * there. Fill works out that standing and keeps the network id, the ownership and the callback,
 * which the button handler needs later.
 */
#include "ui/channel/UIBoxNetwork.h"

#include "data/tables/Channel.h"
#include "data/tables/Network.h"
#include "data/tables/Network_user.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Label.h"
#include "services/texts/ShortNumber.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/NetworkDAO.h"
#include "simulation/engine/Engine.h"
#include "ui/channel/NetworkFacts.h"

using namespace platform;

COMPONENT(UIBoxNetwork, facts, vanishEffect, req_subs, banned_text, buttonJoin)

void UIBoxNetwork::Awake() {
    Listen(buttonJoin->clicked, [this] { OnJoinButton(); });
}

void UIBoxNetwork::Fill(const DAO::Network& net, const DAO::Channel& channel, OnNetworkJoined callback) {
    // The record is fetched even for a banned channel, so three cases can be told apart: no
    // record, a ban, or membership.
    const auto netuser = NetworkDAO::GetNetworkChannelEvenIfBanned(net.Id, channel.Id);
    const bool banned = netuser && netuser->Banned;
    networkId_ = net.Id;
    isOwn_ = netuser && !banned;
    callback_ = std::move(callback);
    // A member's own network stays open even if its subscribers fall below the minimum. A ban
    // closes it whatever the count.
    const bool isOpen = isOwn_ || (!banned && channel.Subscribers >= net.Req_min_subs);

    facts->Fill(net);
    vanishEffect->alpha = isOpen ? 1 : .5f;
    req_subs->text =
        LocaleManager::getLiteral("network_from_subs", "n", ShortNumber(double(net.Req_min_subs)));
    buttonJoin->text = LocaleManager::getLiteral(isOwn_ ? "network_yours" : "network_join");
    buttonJoin->interactable = isOpen;
    buttonJoin->isLocked = !isOpen;
    Show(buttonJoin, !banned);
    Show(req_subs, !netuser);
    Show(banned_text, banned);
    if (!banned) return;
    // If a ban of 7 days began on day 20, day 24.5 leaves 2.5 days. The max below stops a negative
    // time from being shown.
    const float daysLeft = netuser->Date_banned + NetworkDAO::days_banned_time - Engine::Get()->current_day;
    banned_text->text = Join(LocaleManager::getLiteral("_button_banned"), "\n",
                             LocaleManager::formatTimeLeft(std::max(daysLeft, 0.f)));
}

void UIBoxNetwork::OnJoinButton() {
    // For its own network there is nothing to join, so the callback runs directly.
    if (isOwn_) return callback_();
    const DAO::Channel& channel = *ChannelDAO::getChannel();
    NetworkDAO::JoinNetwork(channel.Id_vidstar, channel.Id, networkId_, callback_);
}
