// Names for the guests of an event, who are drawn by chance, so that a script can click them:
//     roles=1   the guest from a company is called Rex, one with a request Ida, and one with a boat Max;
//               friends who came with the player are all called Pal
#include <algorithm>

#include "characters/machine/PlayerStateManager.h"
#include "data/OfThisGame.h"
#include "data/tables/Channel.h"
#include "data/tables/Friend_data.h"
#include "data/tables/Vidstar.h"
#include "platform/scene/SceneObject.h"
#include "platform/scene/World.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/people/FriendData.h"
#include "simulation/scene/Game.h"
#include "simulation/vidstar/VidstarController.h"
#include "simulation/vidstar/VidstarDAO.h"
#include "tools/scenes/PreparedGame.h"
#include "world/objects/people/TPlayer.h"

using namespace platform;

namespace {

DAO::OfThisGame<bool> isWanted;

void Call(PlayerStateManager& guest, const std::string& name) {
    guest.GetObject().name = "Vidstar_" + name;
}

void MakeBoatOwner(PlayerStateManager& guest) {
    const auto best = ChannelDAO::getVidstarChannel(ChannelDAO::GetVidstarAtRanking(1));
    ChannelDAO::getVidstarChannel(guest.vidstarID)->Subscribers = best->Subscribers + 1;
    guest.subs = {ETalkSubject::Yatch};
    guest.GetObject().FindComponent<TPlayer>()->subjectValues[ETalkSubject::Yatch] = 1;
}

void GiveOutRoles(Game& game) {
    std::vector<Game::Character> strangers;
    for (const Game::Character& one : game.friends) {
        if (!one->vidstar) continue;
        const DAO::Friend_data* known = FriendData::GetByVidstar(one->vidstarID);
        if (one->vidstar->data->Is_professional ==
            std::int64_t(VidstarDAO::Profesionality::CompanyRepresentant))
            Call(*one, "Rex");
        else if (known && known->Relation == std::int64_t(EFriendRelation::Friend))
            Call(*one, "Pal");
        else if (known && !one->isStoryNPC && one->currentStateEnum != EPlayerStates::PS_InterviewConvention)
            strangers.push_back(one);
    }
    const auto owner = std::ranges::find_if(
        strangers, [](const Game::Character& one) { return ChannelDAO::getVidstarChannel(one->vidstarID); });
    if (owner == strangers.end() || strangers.size() < 2) return;
    std::iter_swap(owner, strangers.begin());
    Call(*strangers.front(), "Max");
    MakeBoatOwner(*strangers.front());
    Call(*strangers.back(), "Ida");
    strangers.back()->SetAsStoryNPC();
}

const PreparedGame::Setting roles("roles", [](Engine&, double) {
    *isWanted = true;
    static const Subscription follows = World::Get().sceneLoaded.Subscribe([](const std::string&) {
        if (*isWanted && Game::instance) PreparedGame::OnceTheHouseIsReady(GiveOutRoles);
    });
});

}  // namespace
