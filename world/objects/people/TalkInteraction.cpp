#include "world/objects/people/TalkInteraction.h"

#include "characters/machine/ETalkSubject.h"
#include "data/tables/Channel.h"
#include "data/tables/Event.h"
#include "data/tables/Friend_data.h"
#include "data/tables/Vidstar.h"
#include "services/startup/Loader.h"
#include "services/utilities/Extensions.h"
#include "services/utilities/MathFuncs.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/engine/Engine.h"
#include "simulation/people/EFriendRelation.h"
#include "simulation/people/FriendData.h"
#include "simulation/scene/Game.h"
#include "simulation/stories/EventController.h"
#include "simulation/vidstar/VidstarController.h"

using enum ETalkSubject;
using Subjects = std::vector<ETalkSubject>;

// How well each subject suits the six natures, in the order of `Perks`: people who want to be stars, the
// rich, the friendly, the clever, those who love parties, and the romantic.
const std::map<ETalkSubject, std::array<int, 6>> TalkInteraction::talk_data{
    {Courses, {-1, -1, -1, 2, -1, -1}}, {Fame, {2, 1, -1, -1, -1, -1}},   {Party, {1, 1, 1, -1, 2, -1}},
    {People, {-1, -1, 2, 1, -1, 1}},    {Dating, {-1, -1, -1, -1, 1, 2}}, {Money, {1, 2, -1, 1, -1, -1}},
    {Movies, {-1, -1, 1, -1, 1, 1}},    {Arrou, {1, 1, 1, 1, 1, 1}},      {Yatch, {1, 1, 1, 1, 1, 1}}};
Subjects TalkInteraction::positiveSubjects, TalkInteraction::negativeSubjects, TalkInteraction::allSubjects;
std::map<ETalkSubject, int> TalkInteraction::subjectValues;

// How well the player is dressed for the event, from 0 to 100; also 100 if there is no dress code.
static int GetDressScore() {
    const auto game = Game::instance;
    if (!game->place || !game->IsPartyOn()) return 100;
    const EventController& event = *Engine::Get()->eventController;
    const DAO::Event& asked = *event.GetEvent();
    const bool hasDressCode =
        (asked.Drescode_number > 0 && asked.Drescode_id_style > 0) || asked.Drescode_id_color > 0;
    return hasDressCode ? event.score_desscode : 100;
}

void TalkInteraction::AddSubject(ETalkSubject subject, int adequacy) {
    if (adequacy > 0) positiveSubjects.push_back(subject);
    if (adequacy < 0) negativeSubjects.push_back(subject);
    const int house = Engine::Get()->current_house;
    const int spoils = (100 - GetDressScore()) / (house == 0 ? 4 : house == 1 ? 2 : 1);
    if (spoils > 0 && MathFuncs::RandomRange(0, 100) < spoils) adequacy = -2;
    allSubjects.push_back(subject);
    subjectValues[subject] = adequacy;
}

static void AddChannelSubjects(const DAO::Channel* channel) {
    const auto type = channel ? ChannelType(channel->Type) : ChannelType::Undefined;
    const auto about = [](ETalkSubject subject, bool own) {
        TalkInteraction::AddSubject(subject, own ? 1 : -1);
    };
    about(GamingChannel, type == ChannelType::Gaming);
    about(MusicChannel, type == ChannelType::Music);
    about(CookingChannel, type == ChannelType::Cocina);
    about(FashionChannel, type == ChannelType::Moda || type == ChannelType::Life);
    about(ETalkSubject::Channel, type != ChannelType::Undefined);
}

static bool IsPartner(const DAO::Friend_data* row) {
    if (!row) return false;
    const auto relation = EFriendRelation(row->Relation);
    return relation == EFriendRelation::Dating || relation == EFriendRelation::Engaged ||
           relation == EFriendRelation::Married;
}

static ETalkSubject Pick(const Subjects& from) {
    const ETalkSubject subject = from[std::size_t(Extensions::PickRandomIndex(from))];
    std::erase(TalkInteraction::allSubjects, subject);
    return subject;
}

Subjects TalkInteraction::GetPossibleTalkSubjects(VidstarController& controller) {
    positiveSubjects.clear();
    negativeSubjects.clear();
    allSubjects.clear();
    subjectValues.clear();

    const auto channel = ChannelDAO::getVidstarChannel(controller.GetID());
    AddChannelSubjects(channel);
    using Topic = SceneKind::Topic;
    const Topic topic = Loader::Here().topic;
    const bool partner = IsPartner(FriendData::GetByVidstar(controller.GetID()));
    const std::size_t nature = std::size_t(std::clamp(int(controller.perks()) - 1, 0, 5));
    for (const auto& [subject, values] : talk_data) {
        if (subject == Fame && !channel) continue;
        if (subject == Party && topic != Topic::Parties) continue;
        if (subject == People && Loader::IsInHouse()) continue;
        if (subject == Dating && partner) continue;
        if (subject == Movies && topic != Topic::Films) continue;
        if (subject == Yatch && topic == Topic::Yachts) continue;
        AddSubject(subject, values[nature]);
    }

    Subjects chosen{Pick(positiveSubjects.empty() ? negativeSubjects : positiveSubjects)};
    if (!negativeSubjects.empty()) chosen.push_back(Pick(negativeSubjects));
    if (!allSubjects.empty()) chosen.push_back(Pick(allSubjects));
    Extensions::Shuffle(chosen);
    return chosen;
}
