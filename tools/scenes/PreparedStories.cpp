// What a script can ask for about stories, goals and requests.
//     story=Casa1_Encargo  a name of Paso: the story line has reached this step
//     goal=3               this row of Mission_data is a goal of the week, and lacks only one step
//     request=1            Sam, the story's friend, comes with this request, a row of Story_data
//     guest_video=1        another channel invites to a video away from home (gaming and cooking)
//     notes=1              the player is in the best network, with two requests of this row of Story_data
//     exam=9               the exam is today, and the star took so many lessons for it
//     tale=12              this small story, a row of Mini_historia, begins
//     quiet=1              no small story begins by chance
//     unpaid=2             so many months of bills are unpaid; with two the game is lost
#include "data/DAOExcel.h"
#include "data/tables/Channel.h"
#include "data/tables/Exam.h"
#include "data/tables/Gaming_game.h"
#include "data/tables/Mini_historia.h"
#include "data/tables/Mission.h"
#include "data/tables/Mission_data.h"
#include "data/tables/Music_song.h"
#include "data/tables/Savegame.h"
#include "data/tables/Story.h"
#include "data/tables/Story_data.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/channel/NetworkDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/engine/VidstarsEnums.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/narrative/Paso.h"
#include "simulation/scene/Game.h"
#include "simulation/shops/gaming/GamingGameLibraryDAO.h"
#include "simulation/shops/music/MusicLibraryDAO.h"
#include "simulation/stories/ExamDAO.h"
#include "simulation/stories/MiniHistorias.h"
#include "simulation/stories/MissionDAO.h"
#include "simulation/stories/Missions.h"
#include "simulation/stories/StoryDAO.h"
#include "simulation/stories/StoryFactory.h"
#include "simulation/vidstar/TalentTree.h"
#include "simulation/vidstar/TalentTreeController.h"
#include "simulation/vidstar/TalentType.h"
#include "simulation/vidstar/VidstarController.h"
#include "tools/scenes/PreparedGame.h"

using namespace platform;
using DAO::DAOExcel;
using PreparedGame::OnceTheHouseIsReady;
using PreparedGame::Setting;

namespace {

VidstarController& OldestFriend() {
    VidstarController& known = *Narrativa::GetVidstarController();
    if (Engine::GetChannelType() != ChannelType::Moda) known.SetName("Sam");
    return known;
}

void BeginAt(Engine& engine, double step) {
    OldestFriend();
    engine.narrativa->SkipTo(Paso(int(step)));
}

const Setting story("story", BeginAt, Setting::AfterManagers, AllOf<Paso>());
const Setting goal("goal", [](Engine& engine, double row) {
    DAO::Mission& mission = *MissionDAO::CreateMissionFromData(MissionDAO::GetMissionData(std::int64_t(row)));
    mission.Progress = MissionDAO::GetTarget(mission) - 1;
    engine.missions->ReloadMissions(false);
});
// Makes the request ask for a video about a game or song that the player owns, so that a script doesn't have
// to wait for a parcel.
void AskForWhatIsThere(Story& asked) {
    const auto kind = StoryDAO::KindOf(*asked.data);
    if (kind == EStoryType::MakeVideoGaming)
        asked.data->Param1 = GamingGameLibraryDAO::GetOwnedGames(0, 1).at(0)->Id;
    if (kind == EStoryType::MakeVideoMusic)
        asked.data->Param1 = MusicLibraryDAO::GetOwnedSongsNotComposed(1, -1).at(0)->Id;
    asked.LoadStory(*asked.data);
    asked.active = false;
}

const Setting request("request", [](Engine&, double row) {
    OnceTheHouseIsReady([row](Game& game) {
        Story* const asked = game.engine->storyFactory->createStory(
            *DAOExcel::Story_data->getByid(std::int64_t(row)), -1, &OldestFriend(), true);
        if (!asked) throw std::runtime_error(Join("nobody asks for request ", row, " on this channel"));
        AskForWhatIsThere(*asked);
    });
});
const Setting guestVideo("guest_video", [](Engine& engine, double) {
    const bool cooks = Engine::GetChannelType() == ChannelType::Cocina;
    using enum TalentTree::TalentType;
    engine.talentController->rankUp(int(cooks ? CocinandoCon : Capitulos), true);
    OnceTheHouseIsReady([cooks](Game& game) {
        const EStoryType kind = cooks ? EStoryType::MakeVideoCocinaOutside : EStoryType::MakeVideoOutside;
        game.engine->storyFactory->createStory(*StoryDAO::GetStoryData(kind), -1, nullptr, true);
    });
});
const Setting notes("notes", [](Engine&, double row) {
    OnceTheHouseIsReady([row](Game& game) {
        NetworkDAO::InternalJoinNetwork(ChannelDAO::getChannel()->Id, game.engine->vidstar->GetID(), 5);
        for (int i = 0; i < 2; ++i)
            game.engine->storyFactory->createStory(*DAOExcel::Story_data->getByid(std::int64_t(row)), -1,
                                                   nullptr, true);
    });
});
const Setting exam("exam", [](Engine&, double lessons) {
    OnceTheHouseIsReady([lessons](Game& game) {
        ExamDAO::nextExam->Day = game.engine->current_day + .1f;
        ExamDAO::nextExam->Times_study_month = std::int64_t(lessons);
        ExamDAO::nextExam->Mom_appeared = 1;
    });
});
const Setting unpaid("unpaid", [](Engine& engine, double months) {
    engine.savegameData->Unpayed = std::int64_t(months);
});
const Setting tale("tale", [](Engine&, double row) {
    OnceTheHouseIsReady([row](Game& game) {
        const DAO::Mini_historia& told = *DAOExcel::Mini_historia->getByid(std::int64_t(row));
        game.engine->miniHistorias->GenerateNewMiniHistory(told);
        if (game.engine->miniHistorias->activeHistory != &told)
            throw std::runtime_error(Join("small story ", row, " is about ", told.Item,
                                          ", and this game has none that it could name"));
    });
});
const Setting quiet("quiet", [](Engine& engine, double) {
    for (const DAO::Mini_historia* tale : DAOExcel::Mini_historia->fill())
        engine.miniHistorias->RegisterResponse(*tale, true);
});

}  // namespace
