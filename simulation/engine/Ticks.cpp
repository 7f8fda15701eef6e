// What happens every game hour, day, week and month. Each tick is a routine that does a little in each
// frame, so that no frame is long. Several can be under way at once.
#include "characters/machine/PlayerStateManager.h"
#include "characters/people/relations/CastigDAO.h"
#include "characters/people/relations/NPCController.h"
#include "characters/people/visitors/AI_Mom.h"
#include "data/DAOExcel.h"
#include "data/tables/Channel.h"
#include "data/tables/Event.h"
#include "data/tables/Exam.h"
#include "data/tables/Friend_data.h"
#include "data/tables/Network_user.h"
#include "data/tables/Savegame.h"
#include "platform/core/Log.h"
#include "services/interface/Tutorial.h"
#include "services/saving/GameSaver.h"
#include "services/startup/Loader.h"
#include "simulation/channel/AgendaDAO.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/NetworkDAO.h"
#include "simulation/channel/SocialNetworkDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/engine/VidstarsEnums.h"
#include "simulation/engine/WeeklyExpenses.h"
#include "simulation/market/Collaborators.h"
#include "simulation/market/CompanyDAO.h"
#include "simulation/market/DeliverySystem.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/people/FriendData.h"
#include "simulation/scene/Game.h"
#include "simulation/shops/cooking/CocinaLibraryDAO.h"
#include "simulation/shops/fashion/ModaLibraryDAO.h"
#include "simulation/shops/gaming/GamingGameLibraryDAO.h"
#include "simulation/shops/gaming/GamingGamesOwnedDAO.h"
#include "simulation/shops/music/MusicLibraryDAO.h"
#include "simulation/stories/EventDAO.h"
#include "simulation/stories/Events.h"
#include "simulation/stories/ExamDAO.h"
#include "simulation/stories/MiniHistorias.h"
#include "simulation/stories/Missions.h"
#include "simulation/stories/Story.h"
#include "simulation/stories/StoryFactory.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/vidstar/VidstarController.h"
#include "simulation/vidstar/VidstarSkillDAO.h"
#include "world/objects/people/SubscriberTrophies.h"
#include "world/objects/people/UnexpectedIntruders.h"

using platform::NextFrame;
using StoryEvent = Story::StoryEvent;

platform::Routine Engine::HourlyUpdateAsync() {
    // Count only full hundredths of a day, as loading does. Then saving and loading neither loses time nor
    // counts it twice.
    const float hour = float(HourIndex() / 100.);
    const float sinceLast = hour - last_hourly_time;
    last_hourly_time = hour;
    ExamDAO::Update(current_day);
    CastigDAO::Update(current_day);
    co_await NextFrame();
    events->Update();
    unexpectedIntruders->Update();
    co_await NextFrame();
    npc->HourlyUpdate();
    co_await NextFrame();
    agendaDAO->HourlyUpdate();
    co_await NextFrame();
    miniHistorias->Update();
    co_await NextFrame();
    std::erase_if(videoMaker,
                  [](const Video& video) { return video && video->status == VideoMaker::EState::Finish; });
    for (std::size_t i = 0; i < videoMaker.size(); ++i) {
        const Video video = videoMaker[i];
        if (!video) continue;
        // Check this before the update, because the update may end the video's time online.
        const bool wasOnline = video->status == VideoMaker::EState::Published;
        video->UpdateCurrentState(current_day, sinceLast);
        if (wasOnline) storyFactory->CheckStories(StoryEvent::VideoHourlyUpdate, video.get(), false);
        co_await NextFrame();
    }
    storyFactory->CheckCreateStories(StoryEvent::HourlyUpdate);
    storyFactory->CheckStories(StoryEvent::HourlyUpdate, {}, false);
    co_await NextFrame();
    ChannelDAO::updateHourStatus(savegame, vidstar->GetID(), sinceLast);
    deliverySystem->Update();
    co_await NextFrame();
    saveTime();
    co_await NextFrame();
    OnHourUpdated.Raise();
}

static void PlanWeddings(Engine& engine) {
    // Read the friends again, because the player may have met more people since yesterday.
    engine.friendDatas = FriendData::FindFriends();
    for (const DAO::Friend_data* row : engine.friendDatas)
        if (EFriendRelation(row->Relation) == EFriendRelation::Engaged) FriendData::PlanWedding(*row);
}

platform::Routine Engine::DailyUpdateAsync(int day) {
    weeklyexpenses->UpdateDay(day);
    SubscriberTrophies::DailyCheck();
    co_await NextFrame();

    const float date = float(day);  // stays the same, however many frames the tick takes
    switch (GetChannelType()) {
        case ChannelType::Gaming:
            co_await GamingGameLibraryDAO::Update(date);
            GamingGamesOwnedDAO::UpdateOwneds();
            co_await NextFrame();
            break;
        case ChannelType::Music:
            co_await MusicLibraryDAO::Update(date);
            co_await VidstarSkillDAO::Update(date);
            break;
        case ChannelType::Cocina:
            co_await CocinaLibraryDAO::Update(date);
            co_await VidstarSkillDAO::Update(date);
            break;
        case ChannelType::Moda:
            co_await ModaLibraryDAO::Update(date);
            break;
        default:
            break;
    }
    co_await CompanyDAO::Update(date);

    FriendData::DailyDecreaseRelation();
    npc->DailyUpdate();
    co_await NextFrame();
    PlanWeddings(*this);
    if (!rivalsGrow_) ticks_.Start(UpdateOtherChannels(), LuckOf("rivals", day));
    co_await NextFrame();
    events->CheckNewEventTypes();
    co_await NextFrame();
    ChannelDAO::UpdateDailyChannelStats(savegame, vidstar->GetID(), 1);
    co_await NextFrame();
    socialNetworkDAO->DaylyUpdate();
    co_await NextFrame();
    NetworkDAO::DeleteBanneds();
    co_await NextFrame();
    narrativa->OnNewDayEvent();
    co_await NextFrame();
    GameSaver::ClearOldSavegameData(date);
    co_await NextFrame();
    storyFactory->CheckCreateStories(StoryEvent::DailyUpdate);
    co_await NextFrame();
    collaborators->UpdateDay(date);
    co_await NextFrame();
    OnDayUpdated.Raise();
    // Wait for the rivals' channels, because a save finishes all running ticks in one frame.
    co_await platform::Until([this] { return !rivalsGrow_; });
    Game::instance->Save();
}

// Updates the rivals' channels, one in each frame.
platform::Routine Engine::UpdateOtherChannels() {
    rivalsGrow_ = true;
    const float date = std::floor(current_day);
    std::map<std::int64_t, DAO::Network_user*> memberships;  // by channel
    for (DAO::Network_user* member : NetworkDAO::GetAllNetworkUsers())
        if (!member->Banned) memberships.emplace(member->Id_channel, member);
    const ChannelDAO::Channels rivals = ChannelDAO::getOthersChannelsList();
    co_await NextFrame();
    for (std::size_t i = 0; i < rivals.size(); ++i) {
        const auto member = memberships.find(rivals[i]->Id);
        platform::Guarded(
            [&] {
                ChannelDAO::updateAIChannel(
                    *rivals[i], member == memberships.end() ? nullptr : member->second, date, int(i));
            },
            [] { return "a rival's channel"; });
        co_await NextFrame();
    }
    rivalsGrow_ = false;
}

// Ends the school week: Mom may come to check what was learned, and the week's counters go back to 0.
static void CheckStudies(Engine& engine) {
    const DAO::Link<DAO::Exam> exam = ExamDAO::nextExam;
    if (engine.current_house != 0 || !exam) return;
    AI_Mom::ComeForTheWeek(exam->Hours_study_week, exam->Times_study_week);
    exam->Hours_study_week = 0;
    exam->Times_study_week = 0;
    engine.numHoursWork = 0;
}

platform::Routine Engine::WeeklyUpdateAsync(int week) {
    collaborators->UpdateWeek();
    CheckStudies(*this);
    if (!Tutorial::IsMainRunning()) missions->ReloadMissions(true);
    co_await NextFrame();
    OnWeekUpdated.Raise();
}

static bool IsSafeToKeep(const Engine& engine) {  // false if the game may soon be lost
    const DAO::Savegame& save = *engine.savegameData;
    const DAO::Exam* last = ExamDAO::GetLastExamWithMark();
    const bool mayBeExpelled =  // only from school, which ends with the first house
        engine.current_house == 0 && last && last->Mark <= 4 && save.Failed_exams >= 2;
    return save.Unpayed == 0 && !mayBeExpelled;
}

platform::Routine Engine::MonthlyUpdateAsync(int month) {
    const float expenses = weeklyexpenses->UpdateMonth(current_house);  // for the month that is over
    if (expenses >= 1) SpendWithoutCheck(expenses);
    co_await NextFrame();
    NetworkDAO::ResetMonthlyStats();
    if (IsSafeToKeep(*this)) Game::instance->AutoSave();
    co_await NextFrame();
    OnMonthUpdated.Raise();
}
