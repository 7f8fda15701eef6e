// Joins networks, settles strikes and promotes videos.
#include "data/tables/Channel.h"
#include "data/tables/Network.h"
#include "data/tables/Network_user.h"
#include "platform/core/Text.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/NetworkDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/narrative/EObjetivo.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/vidstar/VidstarController.h"
#include "tests/whole_game/Habit.h"
#include "tests/whole_game/Self.h"
#include "tests/whole_game/Touch.h"
#include "tests/whole_game/WayOfLife.h"

using namespace platform;

namespace {

// The best network that the channel can join; none if it is already in that one or a better one.
const DAO::Network* BetterNetwork() {
    if (!Self::IsFree() || !NetworkDAO::AreNetworksOpen()) return nullptr;
    const DAO::Channel& channel = *ChannelDAO::getChannel();
    const auto own = NetworkDAO::GetNetworkChannel(channel.Id);
    const DAO::Network* best = nullptr;
    for (const DAO::Network* one : NetworkDAO::GetNetworks())
        if (channel.Subscribers >= one->Req_min_subs &&
            !NetworkDAO::GetNetworkChannelEvenIfBanned(one->Id, channel.Id))
            best = one;
    return best && (!own || own->Id_network < best->Id) ? best : nullptr;
}

Routine JoinNetwork() {
    const std::string door = Join(NetworkDAO::GetNetworkName(BetterNetwork()), "/Door/Join");
    co_await Touch::ClickInTurn({"BarBusiness"});
    co_await RealSeconds(1);
    if (!Touch::CanClick(door)) co_await Touch::ClickInTurn({"ToList"});
    co_await Touch::ClickInTurn({door, "QuestionYes"});
}

// Strikes are urgent: with an open one no video earns money, and with three the star can publish nothing.
bool HasStrikes() {
    return Self::IsFree() && !ChannelDAO::GetStrikedVideos(ChannelDAO::getChannel()->Id).empty();
}
Routine Settle() {
    co_await Touch::ClickInTurn({"BarChannel", "Strike1/Settle"});
    co_await RealSeconds(.5);
    const std::string way(Touch::FirstOf({"PayFine", "DeleteVideo", "Appeal"}));
    co_await Touch::Click(way);
    co_await Touch::ClickInTurn({way == "DeleteVideo" ? "QuestionYes" : "MessageYes"});
}

// Says if the story asks for more fame, or the player always wants it, and there is enough spare money to
// promote a video.
bool NeedsFame() {
    using enum EObjetivo;
    constexpr float price = 20, part = .2f;  // money for each level of the star; part of the spare money
    return Self::HasTime() && Touch::CanClick("VideoBox") &&
           float(Self::Star().mainLevel) * price < part * Self::Spare() &&
           (WayOfLife::Own().promotesOften ||
            std::ranges::any_of(
                std::initializer_list{Casa2_100KSubs, Casa4_EntrarNetworkTop, Casa5NumeroUno},
                [](EObjetivo goal) { return Engine::Get()->narrativa->IsVisualObjectiveActive(goal); }));
}
Routine Promote() {
    co_await Touch::Choose("VideoBox", {"Promote it"});
    co_await RealSeconds(1);
    co_await Touch::Click(std::string(Touch::FirstOf({"Referral/Buy", "Friends/Buy"})));
}

}  // namespace

Habits Career() {
    return {{"settle a strike", HasStrikes, Settle, 20},
            {"join a network", [] { return BetterNetwork() != nullptr; }, JoinNetwork, 60},
            {"promote a video", NeedsFame, Promote, 90}};
}
