// The other channels: how they grow, and how one of them is chosen.
#include "data/DAOExcel.h"
#include "data/tables/Channel.h"
#include "data/tables/Friend_data.h"
#include "data/tables/Network.h"
#include "data/tables/Network_user.h"
#include "data/tables/Savegame.h"
#include "data/tables/Vidstar.h"
#include "platform/core/Random.h"
#include "services/utilities/MathFuncs.h"
#include "simulation/channel/AvataDataDAO.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/NetworkDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/MarketData.h"
#include "simulation/people/FriendData.h"
#include "simulation/vidstar/VidstarController.h"

using platform::Random;

template <class Test>
static DAO::Link<DAO::Channel> OneOf(ChannelType type, float maxLevel, Test&& test) {
    ChannelDAO::Channels found;
    for (DAO::Channel* channel : ChannelDAO::allChannels()) {
        if (channel->Type != int(type) || !test(*channel)) continue;
        if (maxLevel > 1) {
            const DAO::Vidstar* owner = VidstarDAO::GetVidstar(channel->Id_vidstar);
            if (!owner || float(owner->Main_level) > maxLevel) continue;
        }
        found.push_back(channel);
    }
    return found.empty() ? nullptr : found[Random::Shared().Index(found.size())];
}

std::array<std::int64_t, 5> ChannelDAO::GetFamousRivals() {
    const auto& names = AvataDataDAO::custom_avatars_names;
    std::array<std::int64_t, 5> ids{};
    for (const DAO::Vidstar* other : VidstarDAO::GetOtherVidstars())
        if (const auto name = std::ranges::find(names, other->Name); name != names.end())
            ids[std::size_t(name - names.begin())] = other->Id;
    return ids;
}

DAO::Link<DAO::Channel> ChannelDAO::GetRandomOtherChannel(ChannelType desiredType, float maxLevel) {
    const auto engine = Engine::Get();
    return OneOf(desiredType, maxLevel, [&](const DAO::Channel& channel) {
        return channel.Id_vidstar != engine->vidstar->GetID() &&
               channel.Id_vidstar != engine->savegameData->Id_archienemigo;
    });
}

DAO::Link<DAO::Channel> ChannelDAO::GetChannelFromRelation(ChannelType desiredType,
                                                           EFriendRelation desiredRelation, float maxLevel,
                                                           std::int64_t excludeVidstar) {
    const std::int64_t player = Engine::Get()->vidstar->GetID();
    std::set<std::int64_t> wanted;
    for (const DAO::Friend_data* row : FriendData::FindFriends(desiredRelation)) wanted.insert(row->Vidstar);
    return OneOf(desiredType, maxLevel, [&](const DAO::Channel& channel) {
        return channel.Id_vidstar != player && channel.Id_vidstar != excludeVidstar &&
               wanted.contains(channel.Id_vidstar);
    });
}

// Lets a rival's channel grow on about one day in four. In the first four houses, the best rivals grow every
// day until they are well ahead of the player. `num` is the channel's place among the rivals.
void ChannelDAO::updateAIChannel(DAO::Channel& channel, DAO::Network_user* networkUser, float current_date,
                                 int num) {
    const int favoured = 8 - 2 * Engine::Get()->current_house;
    const bool keepsUp = num < favoured && float(channel.Subscribers) <=
                                               (1 + float(favoured - num) * 0.1f) * float(total_subscribers);
    if (!keepsUp && MathFuncs::RandomRange(0, 4) != 0) return;

    const DAO::Link<DAO::Vidstar> owner = VidstarDAO::GetVidstar(channel.Id_vidstar);
    if (!owner) return;
    const int level = VidstarController::getVidstarChannelLevel(*owner, ChannelType(channel.Type));
    std::int64_t views = std::int64_t(float(MathFuncs::RandomRange(level * 5000, level * 25000)) * 0.75f);
    std::int64_t subs = std::int64_t(
        float(MathFuncs::RandomRange(int(float(views) * 0.02f), int(float(views) * 0.1f))) * 0.85f);

    // If the language has too few people left for so many new subscribers, work out the gains in another way.
    const float room =
        MarketData::PotentialAudience.at(std::size_t(channel.Language)) * 10000 - float(channel.Subscribers);
    if (room < float(subs)) {
        subs = room > 999 ? std::int64_t(room) : MathFuncs::RandomRange(1000, 4000);
        const int viewsOfNewOnes = MathFuncs::RandomRange(100, 500);
        views = std::int64_t(MathFuncs::RandomRange(0.4f, 0.8f) * float(channel.Subscribers)) +
                subs * viewsOfNewOnes;
    }
    IncreaseChannelViews(channel, views);
    IncreaseChannelSubscribers(channel, subs);
    channel.Last_video_date = current_date;
    channel.Last_video_views = views;

    bool wantsNetwork = true;
    if (networkUser) {
        networkUser->Month_views += views;
        networkUser->Month_subs += subs;
        networkUser->Month_videos += 1;
        networkUser->Month_money += float(views) / 1000 * Random::Shared().Range(1.5f, 2.5f);
        wantsNetwork = Random::Shared().Range(0, 11) >= 8;
    }
    if (wantsNetwork && channel.Subscribers > 100000)
        if (const DAO::Network* best = NetworkDAO::FindBestNetwork(channel.Subscribers))
            NetworkDAO::JoinNetwork(networkUser, channel.Id, channel.Id_vidstar, best->Id, {});

    VidstarController::incVidstarChannelExperience(*owner, ChannelType(channel.Type), float(views));
    VidstarDAO::GetVidstarController(owner->Id)->UpdateMainLevel();
    VidstarController::AddVideoSkillsIA(*owner);
    owner->Save();
}
