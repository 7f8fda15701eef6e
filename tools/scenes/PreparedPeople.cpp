// Settings of a prepared game that bring people into it. The friends are called Mia, Leo, Ada, Ben and Eva.
//     guest=2      Mia has this EFriendRelation to the player, likes the player very much, and comes to visit
//     mia=2        the same, but she doesn't come by herself
//     calls=2      Mia calls with this row of Npc_proactive_actions as soon as possible
//     affinity=0   Mia's affinity to the player, from 0 to 100 (give `guest` first)
//     warmth=20    Mia is so many percent of the way to the next EFriendRelation (give `guest` first)
//     team=2       so many people, called Leo, Ada, Ben and Eva, work for the player
//     hired=1      the story's friend works for the player
//     mark=3       the first exam got this mark, and Mom comes to talk about it
//     arrow=1      the Archery Club shoots an arrow into the house
//     read=20      the star studied so many hours this week
//     lessons=5    the star took so many lessons this week
//     studied=12   Mom comes to check on a week with so many hours of study
#include "characters/people/relations/FriendCall.h"
#include "characters/people/relations/NPCController.h"
#include "data/DAOExcel.h"
#include "data/tables/Channel.h"
#include "data/tables/Exam.h"
#include "data/tables/Friend_data.h"
#include "data/tables/Npc_proactive_actions.h"
#include "data/tables/Savegame.h"
#include "data/tables/Vidstar.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/Collaborators.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/people/FriendData.h"
#include "simulation/scene/Game.h"
#include "simulation/stories/ExamDAO.h"
#include "simulation/vidstar/VidstarController.h"
#include "tools/scenes/PreparedGame.h"
#include "world/objects/people/UnexpectedIntruders.h"

using namespace platform;
using PreparedGame::OnceTheHouseIsReady;
using PreparedGame::Setting;

namespace {

// Turns a stranger into a person with this name and this relation to the player.
DAO::Friend_data& Meet(const std::string& name, EFriendRelation relation) {
    const Ref<VidstarController> rival = Narrativa::GetVidstarController();
    for (DAO::Friend_data* row : FriendData::FindFriends(EFriendRelation::Unknown)) {
        const Ref<VidstarController> other = VidstarDAO::GetVidstarController(row->Vidstar);
        if (other == rival || other->data->Is_professional != 0 ||
            (other->data->Sex == 1) != name.ends_with('a'))
            continue;
        other->SetName(name);
        other->mainLevel = std::min(other->mainLevel, Engine::Get()->vidstar->mainLevel);
        if (const auto channel = ChannelDAO::getVidstarChannel(row->Vidstar))
            channel->Type = int(Engine::GetChannelType());
        row->Relation = std::int64_t(relation);
        row->Affinity = 100;
        return *row;
    }
    throw std::runtime_error("there is no stranger left");
}

DAO::Friend_data& MeetMia(double relation) {
    DAO::Friend_data& row = Meet("Mia", EFriendRelation(int(relation)));
    row.Level = .97f * FriendData::GetNextLevel(row);
    return row;
}

const Setting mia("mia", [](Engine&, double relation) { MeetMia(relation); });
const Setting guest("guest", [](Engine&, double relation) {
    const DAO::Friend_data& row = MeetMia(relation);
    OnceTheHouseIsReady(
        [id = row.Vidstar](Game& game) { game.engine->unexpectedIntruders->MakeAppearence(int(id)); });
});

const Setting calls("calls", [](Engine& engine, double row) {
    const DAO::Npc_proactive_actions& idea = *DAOExcel::Npc_proactive_actions->getByid(std::int64_t(row));
    DAO::Friend_data& caller = MeetMia(double(*platform::FromName<EFriendRelation>(idea.Relation)));
    engine.npc->pendingPack = std::make_unique<NPCActionPack>(caller, idea);
    FriendCall::next.Plan(.001f);
});

const Setting affinity("affinity", [](Engine&, double value) {
    for (DAO::Friend_data* row : FriendData::GetAll())
        if (FriendData::GetName(*row) == "Mia") row->Affinity = std::int64_t(value);
});

const Setting warmth("warmth", [](Engine&, double percent) {
    for (DAO::Friend_data* row : FriendData::GetAll())
        if (FriendData::GetName(*row) == "Mia")
            row->Level = float(percent) / 100 * FriendData::GetNextLevel(*row);
});

const Setting team("team", [](Engine& engine, double count) {
    const std::string names[] = {"Leo", "Ada", "Ben", "Eva"};
    for (std::size_t i = 0; i < std::size_t(count) && i < std::size(names); ++i) {
        DAO::Friend_data& row = Meet(names[i], EFriendRelation::Colaborator);
        row.Level = .7f * FriendData::GetNextLevel(row);
        VidstarDAO::GetVidstarController(row.Vidstar)->SetMaxStats();
    }
    engine.collaborators->Init();
});

const Setting hired("hired", [](Engine& engine, double) {
    const Ref<VidstarController> known = Narrativa::GetVidstarController();
    known->SetMaxStats();
    FriendData::GetByVidstar(known->GetID())->Relation = std::int64_t(EFriendRelation::Colaborator);
    engine.collaborators->Init();
});

const Setting mark("mark", [](Engine& engine, double value) {
    DAO::Exam& exam = *DAO::DAOExcel::Exam->New();
    exam.Id_savegame = Engine::GetSavegame();
    exam.Mark = float(value);
    exam.Done = exam.Finalized = 1;
    exam.Save();
    engine.savegameData->Failed_exams += value <= 4;
    OnceTheHouseIsReady([](Game& game) {
        ExamDAO::SyncLastExamDone();
        game.engine->unexpectedIntruders->MakeMomAppearence(AI_Mom::WhatToDo::AFTER_EXAM);
    });
});

const Setting arrow("arrow", [](Engine&, double) {
    OnceTheHouseIsReady([](Game& game) { game.engine->unexpectedIntruders->MakeArrowAppearence(); });
});

const Setting read("read", [](Engine&, double hours) {
    OnceTheHouseIsReady([hours](Game&) {
        if (ExamDAO::nextExam) ExamDAO::nextExam->Hours_study_week = float(hours);
    });
});

const Setting lessons("lessons", [](Engine&, double count) {
    OnceTheHouseIsReady([count](Game&) {
        if (DAO::Exam* const exam = ExamDAO::nextExam)
            exam->Times_study_week = exam->Times_study_month = std::int64_t(count);
    });
});

const Setting studied("studied", [](Engine&, double hours) {
    OnceTheHouseIsReady([hours](Game& game) {
        AI_Mom::numHoursStudy = float(hours);
        game.engine->unexpectedIntruders->MakeMomAppearence(AI_Mom::WhatToDo::MONITORING);
    });
});

}  // namespace
