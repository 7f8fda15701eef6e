// Stores how everybody stands towards the player, and finds people by it. RelationSteps.cpp has the steps.
#include "simulation/people/FriendData.h"

#include "data/DAOExcel.h"
#include "data/WhenAnotherGameBegins.h"
#include "data/tables/Channel.h"
#include "data/tables/Collaborator_keys.h"
#include "data/tables/Friend_data.h"
#include "data/tables/Game_balance.h"
#include "data/tables/Vidstar.h"
#include "platform/core/EnumTable.h"
#include "platform/core/Random.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/SocialNetworkDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/scene/Game.h"
#include "simulation/stories/EventController.h"
#include "simulation/vidstar/VidstarController.h"

using namespace platform;
using DAO::DAOExcel;
using enum EFriendRelation;

static_assert(FriendData::SFriendRelationDescriptions.size() == EnumCount<EFriendRelation>());

namespace {

FriendData::Friends all;
bool areRead = false;

EFriendRelation RelationOf(const DAO::Friend_data& fd) {
    return EFriendRelation(fd.Relation);
}

template <class Test>
FriendData::Friends Choose(Test&& suits) {
    FriendData::Friends chosen;
    for (DAO::Friend_data* one : FriendData::FriendsALL())
        if (suits(*one)) chosen.push_back(one);
    return chosen;
}

FriendData::Friends ChooseOf(std::initializer_list<EFriendRelation> relations) {
    return Choose([&](const DAO::Friend_data& one) {
        return std::find(relations.begin(), relations.end(), RelationOf(one)) != relations.end();
    });
}

DAO::Friend_data* AnyOf(const FriendData::Friends& friends) {
    return friends.empty() ? nullptr : friends[Random::Shared().Index(friends.size())];
}

void Follow(std::int64_t vidstar) {
    const Ref<Engine> engine = Engine::Get();
    if (engine && engine->socialNetworkDAO && !engine->socialNetworkDAO->IsFollower(vidstar))
        engine->socialNetworkDAO->CreateNewFollower(vidstar);
}

}  // namespace

// ---- Everybody's relation to the player.

const FriendData::Friends& FriendData::FriendsALL() {
    if (!std::exchange(areRead, true))
        all = DAOExcel::Friend_data->FillData(
            [](const DAO::Friend_data& one) { return one.Id_savegame == Engine::GetSavegame(); });
    return all;
}

void FriendData::InitFriendsAll() {
    areRead = false;
    all.clear();
}

DAO::Friend_data* FriendData::NewFriendData(std::int64_t id) {
    FriendsALL();
    DAO::Friend_data* added = DAOExcel::Friend_data->New();
    added->Factor = 1;
    added->Vidstar = id;
    added->Id_savegame = Engine::GetSavegame();
    added->Affinity = Random::Shared().Range(10, 50);
    added->Save();
    all.push_back(added);
    return added;
}

void FriendData::CreateInitialRelations() {
    for (const DAO::Vidstar* other : VidstarDAO::GetOtherVidstars()) NewFriendData(other->Id);
}

void FriendData::CreateRandomRelations(int numNewRelations, EFriendRelation relationType) {
    Friends strangers = FindFriends(Unknown);
    const auto liking = [&] {
        switch (relationType) {
            case Someone:
                return 10;
            case Friend:
                return 20;
            case More_than_friends:
                return 25;
            case Hater:
                return -20;
            default:
                return 0;
        }
    }();
    Random& chance = Random::Shared();
    for (int i = 0; i < numNewRelations && !strangers.empty(); ++i) {
        const auto chosen = strangers.begin() + std::ptrdiff_t(chance.Index(strangers.size()));
        DAO::Friend_data& fd = **chosen;
        strangers.erase(chosen);
        fd.Relation = std::int64_t(relationType);
        fd.Level = float(chance.Range(15, 45));
        fd.Affinity += liking;
        fd.Save();
        Follow(fd.Vidstar);
    }
}

// ---- Points on the way to the next step.

float FriendData::GetNextLevel(const DAO::Friend_data& fd) {
    switch (RelationOf(fd)) {
        case Unknown:
            return 10;
        case Someone:
            return 50;
        case Friend:
        case Hater:
            return 100;
        case More_than_friends:
            return 200;
        case Colaborator:
            return float(DAOExcel::Collaborator_keys->collaborator_maximum_mood_points->Value);
        case Dating:
            return 400;
        case Engaged:
            return 500;
        default:
            return 1000;
    }
}

float FriendData::GetPercent(const DAO::Friend_data& fd) {
    return std::max(fd.Level, 0.f) * 100 / std::max(GetNextLevel(fd), 1.f);
}

float FriendData::PercentFor(EFriendActions question) {
    switch (question) {
        case EFriendActions::AskDate:
        case EFriendActions::AskSeriousRelation:
            return 95;
        case EFriendActions::AskEngage:
            return 100;
        default:
            return 0;
    }
}

bool FriendData::IncreaseLevel(DAO::Friend_data& fd, float deltaInc, bool autoSave) {
    const Ref<Engine> engine = Engine::Get();
    if (Game::instance && Game::instance->IsPartyOn() && !engine->socialNetworkDAO->IsFollower(fd.Vidstar))
        engine->eventController->AddNewFriend(fd.Vidstar);
    Follow(fd.Vidstar);
    const float next = GetNextLevel(fd);
    fd.Level = std::max(fd.Level, 0.f) + fd.Factor * deltaInc;
    const bool isFull = fd.Level >= next;
    fd.Level = std::min(fd.Level, next);
    if (autoSave) fd.Save();
    return isFull;
}

void FriendData::DecrementRelationLevel(DAO::Friend_data* fd, float percentage) {
    if (!fd || RelationOf(*fd) == Colaborator) return;
    fd->Level -= GetNextLevel(*fd) * percentage;
    if (fd->Level < 0) {
        fd->Level = 0;
        DecreaseRelation(*fd);
    }
    fd->Save();
}

void FriendData::DailyDecreaseRelation() {
    const Ref<Engine> engine = Engine::Get();
    const VidstarController* player = engine ? engine->vidstar.get() : nullptr;
    const DAO::Friend_data* busy =
        player && player->action() == VidstarAction::ChatingFriend ? player->futureFriendChat : nullptr;
    const auto& balance = *DAOExcel::Game_balance;
    float forgets = Engine::friend_relation_decrease;
    if (const DAO::Link<DAO::Channel> channel = ChannelDAO::getChannel()) {
        const auto& held = channel->ContentDesire > 66   ? balance.moral_content_friend_high
                           : channel->ContentDesire > 33 ? balance.moral_content_friend_mid
                                                         : balance.moral_content_friend_low;
        forgets *= 1 - float(held->Value) / 100;
    }
    const float tires =
        float(DAOExcel::Collaborator_keys->collaborator_decremental_mood_points_by_day->Value);
    for (DAO::Friend_data* fd : Friends(FriendsALL())) {
        if (busy && fd->Vidstar == busy->Vidstar) continue;
        const EFriendRelation relation = RelationOf(*fd);
        fd->Level -= relation == Colaborator ? tires : forgets;
        const bool canFall =
            relation == Someone || relation == Friend || relation == More_than_friends || relation == Dating;
        if (fd->Level <= 0 && canFall) DecreaseRelation(*fd);
        if (fd->Orders_failed > 0) --fd->Orders_failed;
    }
}

// ---- Finding people by their relation.

FriendData::Friends FriendData::FindFriends() {
    return Choose(
        [](const DAO::Friend_data& one) { return RelationOf(one) != Unknown && RelationOf(one) != Hater; });
}
FriendData::Friends FriendData::FindFriends(EFriendRelation onlyRelation) {
    return ChooseOf({onlyRelation});
}
FriendData::Friends FriendData::FindPartners() {
    return ChooseOf({More_than_friends, Dating, Engaged, Married});
}

FriendData::Friends FriendData::FindEqualOrBetterThan(EFriendRelation relation) {
    if (relation == Colaborator) return FindFriends(Colaborator);
    constexpr EFriendRelation ladder[] = {Unknown,           Someone, Friend,  Colaborator,
                                          More_than_friends, Dating,  Engaged, Married};
    Friends found;
    for (const EFriendRelation* step = std::find(std::begin(ladder), std::end(ladder), relation);
         step != std::end(ladder); ++step)
        for (DAO::Friend_data* one : FindFriends(*step)) found.push_back(one);
    return found;
}

DAO::Friend_data* FriendData::GetByVidstar(std::int64_t yId) {
    for (DAO::Friend_data* one : FriendsALL())
        if (one->Vidstar == yId) return one;
    return nullptr;
}

DAO::Friend_data* FriendData::GetRandomGoodFriend() {
    return AnyOf(ChooseOf({Friend, More_than_friends}));
}

DAO::Friend_data* FriendData::GetRandomKnown(std::int64_t idExclude) {
    Friends known = ChooseOf({Someone, Friend});
    std::erase_if(known, [&](const DAO::Friend_data* one) { return one->Vidstar == idExclude; });
    return AnyOf(known);
}

std::int64_t FriendData::GetRival() {
    const Ref<VidstarController> rival = Narrativa::GetVidstarController();
    return rival ? rival->GetID() : -1;
}

DAO::Friend_data* FriendData::GetRandomKnownOrders() {
    const std::int64_t rival = GetRival();
    Friends known = ChooseOf({Someone, Friend});
    std::erase_if(known, [&](const DAO::Friend_data* one) {
        return one->Orders_failed != 0 || one->Vidstar == rival ||
               (Game::instance && Game::instance->GetPlayerInSceneWithId(one->Vidstar));
    });
    return known.empty() ? GetRandomKnown(rival) : AnyOf(known);
}

std::string FriendData::GetName(const DAO::Friend_data& fd) {
    const DAO::Link<DAO::Vidstar> vidstar = VidstarDAO::GetVidstar(fd.Vidstar);
    return vidstar ? vidstar->Name : std::string();
}

static const DAO::WhenAnotherGameBegins forget([] {
    all.clear();
    areRead = false;
});
