/*
 * Fills one ranking row from a channel and its place, and handles clicks for the owner's profile
 * and for following. Many widgets are optional, so one class serves several templates and tests
 * for a widget before using it. The owner found in Init is kept, because both click handlers and
 * the follow button's visibility depend on it.
 */
#include "ui/channel/UIBoxRanking.h"

#include "characters/people/relations/NPCController.h"
#include "data/tables/Channel.h"
#include "data/tables/Network.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/Show.h"
#include "platform/ui/widgets/Button.h"
#include "platform/ui/widgets/Counter.h"
#include "platform/ui/widgets/Icon.h"
#include "platform/ui/widgets/Image.h"
#include "platform/ui/widgets/Label.h"
#include "platform/ui/widgets/ListRow.h"
#include "platform/ui/widgets/Portrait.h"
#include "services/texts/ShortNumber.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/NetworkDAO.h"
#include "simulation/channel/SocialNetworkDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/people/FriendData.h"
#include "simulation/vidstar/VidstarController.h"
#include "ui/framework/UIController.h"
#include "ui/widgets/Faces.h"

using namespace platform;

COMPONENT(UIBoxRanking, number, nombre, nombreCanal, level, numViews, numSubs, avatar, arrow, channelTypeIcon,
          networkIcon, noNetwork, followButton, isNarrow)

void UIBoxRanking::Awake() {
    Listen(GetObject().NeedComponent<ListRow>().clicked, [this] { ButtonVerPerfil(); });
    if (noNetwork) noNetwork->tooltip = LocaleManager::getLiteral("ranking_no_network");
    // Nothing but the follow button is set up after this point, so a template without one can stop
    // here.
    if (!followButton) return;
    followButton->tooltip = LocaleManager::getLiteral("ranking_follow");
    Listen(followButton->clicked, [this] { ButtonAddSocial(); });
}

void UIBoxRanking::Init(int num, const DAO::Channel& channel, int lastPlace) {
    vidstar = VidstarDAO::GetVidstarController(channel.Id_vidstar);
    GetObject().NeedComponent<ListRow>().isChosen = vidstar == Engine::Get()->vidstar.get();
    number->text = Join("# ", num);
    nombreCanal->text = channel.Name;
    // Both stay empty when the channel's owner isn't found, which also clears text left from an
    // earlier fill.
    std::string owner, reached;
    if (vidstar) {
        owner = vidstar->name();
        reached = LocaleManager::getLiteral("level_n", "n", Join(vidstar->mainLevel));
        // Behind the name, no line may end between "Level" and its number.
        if (!level) owner += Join(" · ", Replace(reached, " ", "\u00A0"));
    }
    nombre->text = owner;
    if (level) level->text = reached;
    ShowFace(*avatar, vidstar.Get());
    // A narrow row shortens subscribers only; views are written in full wherever their counter
    // exists.
    numSubs->text = isNarrow ? ShortNumberReached(double(channel.Subscribers))
                             : LocaleManager::formatNumber(channel.Subscribers);
    if (numViews) numViews->text = LocaleManager::formatNumber(channel.Views);
    if (channelTypeIcon)
        channelTypeIcon->picture = ChannelDAO::GetChannelTypeSprite(ChannelType(channel.Type));
    // The noNetwork icon is switched only together with networkIcon: one of the two is visible,
    // depending on whether the channel has a network.
    if (networkIcon) {
        const auto network = NetworkDAO::GetNetwork(channel);
        networkIcon->picture = NetworkDAO::GetNetworkSprite(network);
        networkIcon->tooltip = NetworkDAO::GetNetworkName(network);
        Show(networkIcon, bool(network));
        Show(noNetwork, !network);
    }
    if (arrow) {
        // No arrow for a new channel or an unchanged place. A smaller number is better: from 5 to
        // 3 is a rise in the good tone, from 3 to 5 a fall in the bad one.
        Show(arrow, lastPlace != 0 && lastPlace != num);
        arrow->icon = num < lastPlace ? "rise" : "fall";
        arrow->tone = num < lastPlace ? Style::good : Style::bad;
    }
    ShowFollowButton();
}

void UIBoxRanking::ShowFollowButton() {
    // Needs a known owner who isn't found by GetFollower yet.
    Show(followButton, vidstar && !Engine::Get()->socialNetworkDAO->GetFollower(vidstar->GetID()));
}

void UIBoxRanking::ButtonVerPerfil() {
    if (vidstar) UIController::instance->ShowProfile(vidstar.Get());
}

// Can use the owner without a test, since the button is shown only when there is one.
void UIBoxRanking::ButtonAddSocial() {
    Engine::Get()->npc->PerformAction(nullptr, nullptr, EFriendActions::FollowFB, nullptr,
                                      FriendData::GetByVidstar(vidstar->GetID()), ETalkSubject::None, 1);
    // Checks again after the action instead of assuming success: the button goes away only if the
    // follower entry now exists.
    ShowFollowButton();
}
