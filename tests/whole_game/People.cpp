#include "tests/whole_game/People.h"

#include "characters/machine/ETalkSubject.h"
#include "characters/machine/PlayerStateManager.h"
#include "characters/people/collaborators/TeamDecisions.h"
#include "data/DAOExcel.h"
#include "data/tables/Channel.h"
#include "data/tables/Friend_data.h"
#include "data/tables/Npc_response_action.h"
#include "platform/core/Text.h"
#include "services/startup/Loader.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/Collaborators.h"
#include "simulation/narrative/EObjetivo.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/people/FriendData.h"
#include "simulation/scene/Game.h"
#include "simulation/vidstar/VidstarController.h"
#include "simulation/vidstar/VidstarDAO.h"
#include "tests/whole_game/Habit.h"
#include "tests/whole_game/Self.h"
#include "tests/whole_game/Touch.h"
#include "ui/hud/HudRules.h"
#include "world/objects/people/TalkInteraction.h"

using namespace platform;
using enum EFriendRelation;
using enum EFriendActions;

namespace {

EFriendRelation RelationOf(const DAO::Friend_data& friendship) {
    return EFriendRelation(friendship.Relation);
}

// ---- What a person likes

std::vector<std::string> SubjectsFor(const VidstarController& person) {
    std::vector<ETalkSubject> liked;
    if (const auto channel = ChannelDAO::getVidstarChannel(person.GetID())) {
        const auto type = ChannelType(channel->Type);
        liked = {type == ChannelType::Gaming   ? ETalkSubject::GamingChannel
                 : type == ChannelType::Music  ? ETalkSubject::MusicChannel
                 : type == ChannelType::Cocina ? ETalkSubject::CookingChannel
                                               : ETalkSubject::FashionChannel,
                 ETalkSubject::Channel};
    }
    const auto nature = std::size_t(std::clamp(int(person.perks()) - 1, 0, 5));
    for (const auto& [subject, values] : TalkInteraction::talk_data)
        if (values[nature] > 0) liked.push_back(subject);
    std::vector<std::string> texts;
    for (const ETalkSubject subject : liked)
        texts.push_back(LocaleManager::getLiteral(Join("_talk_about_", ::NameOf(subject))));
    return texts;
}

// Says if the person is sure to agree, because a refusal would hurt the friendship.
bool Welcomes(const DAO::Friend_data& friendship, EFriendActions action) {
    for (const DAO::Npc_response_action* answer : DAO::DAOExcel::Npc_response_action->FillData())
        if (answer->Name == ::NameOf(action))
            return friendship.Affinity >= answer->Min_affinity + answer->Dispersion_affinity;
    return false;
}

// ---- The sweetheart, and other company

bool IsPartner(const DAO::Friend_data& friendship) {
    const EFriendRelation relation = RelationOf(friendship);
    return relation == More_than_friends || relation == Dating || relation == Engaged || relation == Married;
}

// The person who is closest to the star. Possible teammates are less likely, because the band needs them.
const DAO::Friend_data* Sweetheart() {
    if (!People::IsAlone()) return nullptr;
    const auto closeness = [](const DAO::Friend_data& one) {
        const auto person = VidstarDAO::GetVidstarController(one.Vidstar);
        return (IsPartner(one)              ? 1000 * int(one.Relation)
                : RelationOf(one) == Friend ? 100
                                            : 0) +
               int(one.Affinity) - (person && People::CouldHelp(*person) ? 200 : 0);
    };
    const DAO::Friend_data* closest = nullptr;
    for (const DAO::Friend_data* one : FriendData::FindFriends())
        if (RelationOf(*one) != Colaborator && (!closest || closeness(*one) > closeness(*closest)))
            closest = one;
    return closest;
}

// The guest to talk to: first the sweetheart, then a possible teammate, then the best friend.
PlayerStateManager* Company() {
    const PlayerStateManager* me = HudRules::Player();
    if (!me || me->currentOrder != EOrderActions::OA_None || HudRules::IsSomethingOpen()) return nullptr;
    const DAO::Friend_data* sweetheart = Sweetheart();
    const auto worth = [&](const PlayerStateManager& one) {
        const DAO::Friend_data* friendship = FriendData::GetByVidstar(one.vidstarID);
        if (!friendship || one.isCollaborator || one.seller || one.isStoryNPC || !one.vidstar) return 0;
        return int(friendship->Affinity) + 1 + (friendship == sweetheart ? 1000 : 0) +
               (People::CouldHelp(*one.vidstar) ? 200 : 0);
    };
    PlayerStateManager* best = nullptr;
    for (const auto& one : Game::instance->friends)
        if (one && one->GetObject().IsActive() && worth(*one) > (best ? worth(*best) : 0) &&
            Touch::CanClick(People::NameOf(*one)))
            best = one.Get();
    return best;
}

bool IsOutWithPeople() {
    return !Loader::IsInHouse() && Company();
}
bool IsSweetheartHere() {
    if (!Self::IsFree()) return false;
    const DAO::Friend_data* sweetheart = Sweetheart();
    const PlayerStateManager* company = sweetheart ? Company() : nullptr;
    return company && company->vidstarID == sweetheart->Vidstar && RelationOf(*sweetheart) != Engaged;
}
Routine BeKind() {
    const PlayerStateManager& other = *Company();
    co_await Touch::Choose(People::NameOf(other), People::Kindness(*other.vidstar));
    co_await RealSeconds(1);
}

// Says if the sweetheart should be called. While the player's video is being made, only an invitation works.
bool MissesSweetheart() {
    const DAO::Friend_data* sweetheart = Self::HasTime() ? Sweetheart() : nullptr;
    const Engine& game = *Engine::Get();
    return sweetheart && RelationOf(*sweetheart) != Engaged &&
           !Game::instance->GetPlayerInSceneWithId(sweetheart->Vidstar) &&
           (People::ComesGladly(*sweetheart) ||
            (!game.IsPlayerVideoInProgress() && !game.IsPlayerVideoPostProducing()));
}

}  // namespace

std::string People::NameOf(const PlayerStateManager& character) {
    return Join("Vidstar_", character.vidstar->name());
}

std::vector<std::string> People::Kindness(const VidstarController& person) {
    const DAO::Friend_data* row = FriendData::GetByVidstar(person.GetID());
    if (!row) return {"Talk *"};  // somebody from a company, who can't become a friend
    const DAO::Friend_data& friendship = *row;
    std::vector<std::string> all;
    if (&friendship == Sweetheart()) {
        for (const auto& [step, question] :
             {std::pair(AskEngage, "Propose"), {AskSeriousRelation, "Become a couple"}, {AskDate, "Ask out"}})
            if (FriendData::GetPercent(friendship) >= FriendData::PercentFor(step) &&
                Welcomes(friendship, step))
                all.push_back(question);
        for (const auto& [gesture, name] :
             {std::pair(SuperKiss, "Big kiss"), {Kiss, "Kiss"}, {Gift, "Give flowers"}, {Flirt, "Flirt"}})
            if (Welcomes(friendship, gesture)) all.push_back(name);
    }
    if (Welcomes(friendship, Hug)) all.push_back("Hug");
    for (std::string& subject : SubjectsFor(person)) all.push_back(std::move(subject));
    return all;
}

bool People::CouldHelp(const VidstarController& person) {
    const std::string_view objection = TeamDecisions::WhyNotHire(person);
    const Engine& game = *Engine::Get();
    const bool isUrgent = game.collaborators->Number() == 1 ||
                          game.narrativa->IsVisualObjectiveActive(EObjetivo::Casa6GrupoCompleto);
    return (objection.empty() || objection == "_manage_collab_alert_only_friends") &&
           (isUrgent || ChannelDAO::getVidstarChannel(person.GetID()));
}

bool People::ComesGladly(const DAO::Friend_data& friendship) {
    return Welcomes(friendship, InviteParty);
}

Routine People::Call(const DAO::Friend_data* friendship) {
    const std::string name = VidstarDAO::GetVidstarController(friendship->Vidstar)->name();
    const bool comes = ComesGladly(*friendship);
    co_await Touch::ClickInTurn({"BarPhone", "FriendsApp"});
    co_await Touch::ScrollUntil([name] { return Touch::CanClick(name); });
    co_await Touch::ClickInTurn({name});
    co_await RealSeconds(.5);
    co_await Touch::Click(comes && Touch::CanClick("Invite") ? "Invite" : "Chat");
    co_await Touch::ClickInTurn({"MessageYes", "PutAway"});
}

bool People::IsAlone() {
    constexpr int settled = 2;  // from this house on the star has time for love
    return Engine::GetChannelType() == ChannelType::Music && Engine::Get()->current_house >= settled &&
           FriendData::FindFriends(Married).empty();
}

Habits Friendships() {
    return {{"be kind to company", [] { return IsOutWithPeople() || IsSweetheartHere(); }, BeKind, 2},
            {"call the sweetheart", MissesSweetheart, [] { return People::Call(Sweetheart()); }, 120}};
}
