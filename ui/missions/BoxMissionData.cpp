#include "ui/missions/BoxMissionData.h"

#include <algorithm>
#include <set>

#include "data/tables/Channel.h"
#include "data/tables/Exam.h"
#include "data/tables/Life_objective_count.h"
#include "data/tables/Mission.h"
#include "data/tables/Mission_data.h"
#include "data/tables/Mission_life_data.h"
#include "data/tables/Network.h"
#include "data/tables/Network_user.h"
#include "data/tables/Story.h"
#include "data/tables/Video.h"
#include "platform/core/Text.h"
#include "platform/ui/Style.h"
#include "services/interface/Tutorial.h"
#include "services/texts/CalendarDate.h"
#include "services/texts/LocaleManager.h"
#include "services/texts/ShortNumber.h"
#include "simulation/channel/AgendaDAO.h"
#include "simulation/channel/ChannelDAO.h"
#include "simulation/channel/NetworkDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/narrative/EObjetivo.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/narrative/ObjetivosNarrativa.h"
#include "simulation/stories/EStoryType.h"
#include "simulation/stories/ExamDAO.h"
#include "simulation/stories/LifeObjectivesDAO.h"
#include "simulation/stories/MissionDAO.h"
#include "simulation/stories/Reward.h"
#include "simulation/stories/Story.h"
#include "simulation/stories/StoryDAO.h"
#include "simulation/stories/StoryFactory.h"
#include "simulation/stories/commissions/VideoCommission.h"
#include "simulation/video/VideoType.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/vidstar/VidstarDAO.h"
#include "ui/missions/BoxType.h"
#include "ui/missions/StoryLineCount.h"

using namespace platform;
using Progress = BoxMissionData::Progress;

namespace {

const std::vector<Story*>& ActiveStories() {
    StoryFactory& factory = *Engine::Get()->storyFactory;
    if (!factory.hasInited) factory.LoadStories();
    return factory.activeStories;
}

// Whether this goal of the story line is already listed as a request. This can happen only with the first
// request of the fashion story.
bool IsListedAsRequest(EObjetivo objective) {
    return objective == EObjetivo::ModaCasa1PrimerEncargo &&
           std::ranges::any_of(ActiveStories(), [](const Story* story) {
               return !story->IsFinished() && story->data && StoryDAO::AsksForVideo(*story->data);
           });
}

// Leaves out evenings at the cinema or disco, and videos at another gamer's home, because they begin at once.
// Videos at another cook's home begin at once, too, but they are listed.
void AddStories(std::vector<BoxMissionData>& to, const std::vector<Story*>& stories) {
    for (Story* story : stories) {
        if (story->IsFinished()) continue;
        const auto kind = story->data ? StoryDAO::KindOf(*story->data) : std::nullopt;
        if (kind && kind != EStoryType::EventCinemaParty && kind != EStoryType::MakeVideoOutside)
            to.push_back({.type = BoxType::Story, .story = story});
    }
}

void AddDreams(std::vector<BoxMissionData>& to, bool fulfilled) {
    const LifeObjectivesDAO& dreams = *Engine::Get()->lifeObjectives;
    for (const auto& [key, dream] : dreams.myObjectives)
        if (dreams.areAllTiersCompleted(key) == fulfilled)
            to.push_back({.type = BoxType::LifeObjective, .lifeObjective = dream});
}

Progress Counted(double value, double target, bool isMoney = false) {
    return {ShortProgress(std::clamp(value, 0., target), target, isMoney ? "$" : ""),
            target > 0 ? float(std::clamp(value / target, 0., 1.)) : 1};
}

Progress TimeLeft(float until, float outOf) {
    const float days = until - Engine::Get()->current_day;
    return {days <= 0
                ? LocaleManager::getLiteral("time_right_now")
                : LocaleManager::getLiteral("goal_time_left", "time", LocaleManager::formatTimeLeft(days)),
            std::clamp(days / outOf, 0.f, 1.f)};
}

// Until the video for a request is being rendered, this is the time that is left. After that, it is the
// number of views, if the request asks for some.
Progress ProgressOf(const Story& story) {
    const DAO::Story& row = *story.data;
    const auto* const request = dynamic_cast<const VideoCommission*>(&story);
    const VideoMaker* const video = request ? request->FindPublished() : nullptr;
    if (!video) return TimeLeft(row.Finish_date, row.Finish_date - row.Creation_date);
    if (const std::int64_t needed = request->ViewsNeededBy(*video->data); needed > 0) {
        const bool isOnline = !VideoMaker::IsVideoPostProducing(video->status);
        return Counted(isOnline ? double(video->data->Views) : 0, double(needed));
    }
    return {LocaleManager::getLiteral("request_published"), 1};
}

// Whether Mom expects more lessons this week. It is false in the main tutorial, and while
// another goal asks for lessons.
bool IsShortOfLessons() {
    return ExamDAO::nextExam->Times_study_week < ExamDAO::lessonsAWeek && !Tutorial::IsMainRunning() &&
           MissionDAO::GetIdMissionFromObjectiveString(MissionDAO::MIS_GO_SCHOOL).empty();
}

std::string TitleOfExam() {
    if (!ExamDAO::nextExam) return {};
    const DAO::Exam& exam = *ExamDAO::nextExam;
    const bool isToWait = ExamDAO::IsWeekFull() && exam.Times_study_month < ExamDAO::SessionsToPass() &&
                          exam.Day > float(MissionDAO::DayOfNewGoals());
    return LocaleManager::getLiteral(isToWait ? "obj_school_title_full" : "obj_school_title", "lessons",
                                     ExamDAO::LessonsSoFar(exam));
}

float DaysOfMonth(float day) {
    const CalendarDate first{2000, AgendaDAO::GetMonthFromDate(day), 1};  // in a leap year
    return float(first.PlusMonths(1).Days() - first.Days());
}

Progress ProgressOf(const DAO::Mission_life_data& dream) {
    const LifeObjectivesDAO& dreams = *Engine::Get()->lifeObjectives;
    const auto count = dreams.GetObjectiveCount(dream.Type);
    if (!count) return {};
    return Counted(count->Progress, dreams.getMilestone(dream),
                   dream.Rasgo == int(VidstarDAO::Perks::Ricachon));
}

Progress ProgressOf(const DAO::Network& network, const DAO::Network_user& member) {
    const std::pair<std::int64_t, std::int64_t> goals[] = {
        {member.Month_views, network.Cond_views_month},
        {member.Month_events, network.Cond_events_month},
        {member.Month_encargos, network.Cond_encargos_month}};
    const auto [value, target] = goals[std::size_t(NetworkDAO::NetworkCondition(&network))];
    return Counted(double(value), double(target));
}

}  // namespace

// ---- Finding goals.

std::vector<BoxMissionData> BoxMissionData::Current(BoxType type) {
    const Engine& engine = *Engine::Get();
    std::vector<BoxMissionData> found;
    switch (type) {
        case BoxType::Narrativa:
            for (const EnumMember& objective : AllOf<EObjetivo>())
                if (engine.objetivos->IsActive(EObjetivo(objective.value)) &&
                    !IsListedAsRequest(EObjetivo(objective.value)))
                    found.push_back({.type = type, .narrativaObjective = EObjetivo(objective.value)});
            break;
        case BoxType::Story:
            AddStories(found, ActiveStories());
            break;
        case BoxType::Mission:
            for (DAO::Mission* mission : MissionDAO::GetActiveMissions())
                found.push_back({.type = type, .mission = mission});
            break;
        case BoxType::LifeObjective:
            AddDreams(found, false);
            break;
        case BoxType::Network:
            if (const auto member = NetworkDAO::GetNetworkChannel(ChannelDAO::getChannel()->Id);
                member && !NetworkDAO::isCompleted(*member))
                found.push_back(
                    {.type = type, .net = NetworkDAO::GetNetwork(member->Id_network), .member = member});
            break;
        case BoxType::Exam:
            if (engine.current_house != 0 || !ExamDAO::nextExam) break;
            if (IsShortOfLessons()) found.push_back({.type = type, .areLessons = true});
            found.push_back({.type = type});
            break;
        case BoxType::None:
            break;
    }
    return found;
}

std::vector<BoxMissionData> BoxMissionData::Completed() {
    StoryFactory& factory = *Engine::Get()->storyFactory;
    if (!factory.hasOldInited) factory.LoadOldStories();
    std::vector<BoxMissionData> found;
    AddStories(found, factory.oldStories);
    std::erase_if(found, [](const BoxMissionData& one) { return !one.story->EndedWell(); });
    AddDreams(found, true);
    std::set<std::int64_t> kinds;  // each kind of goal is listed once
    for (DAO::Mission* mission : MissionDAO::GetCompleteMissions())
        if (kinds.insert(mission->Id_mission).second)
            found.push_back({.type = BoxType::Mission, .mission = mission});
    return found;
}

// ---- What is shown of a goal.

BoxMissionData::Look BoxMissionData::LookOf(BoxType type) {
    switch (type) {
        case BoxType::Story:
            return {"story", Style::goodTint, Style::goodFill};
        case BoxType::Mission:
            return {"goal", Style::infoTint, Style::infoFill};
        case BoxType::LifeObjective:
            return {"reputation", Style::goodTint, Style::goodFill};
        case BoxType::Network:
            return {"network", Style::infoTint, Style::infoFill};
        case BoxType::Exam:
            return {"exam", Style::infoTint, Style::infoFill};
        default:
            return {"award", Style::warnTint, Style::warnFill};
    }
}

bool BoxMissionData::IsGone() const {
    return type == BoxType::Story && !(story && story->data);
}

std::string BoxMissionData::GetTitle() const {
    switch (type) {
        case BoxType::Story:
            // Name what is left to do, or the player films again what a teammate has finished.
            if (const auto* const request = dynamic_cast<const VideoCommission*>(story.Get());
                request && request->IsToPublish())
                return LocaleManager::getLiteral("_player_pending_video_to_publish");
            return StoryDAO::AsksForVideo(*story->data)
                       ? LocaleManager::Labelled(LocaleManager::getLiteral("history_game_coming_title"),
                                                 VideoMaker::GetVideoTypeName(VideoType(story->data->Param2)))
                       : LocaleManager::getLiteral(story->GetBrief());
        case BoxType::Mission:
            return LocaleManager::getLiteral(MissionDAO::GetMissionData(mission->Id_mission)->Objective +
                                             "_title");
        case BoxType::LifeObjective:
            return LocaleManager::getLiteral(lifeObjective->Type + "_title");
        case BoxType::Network:
            return NetworkDAO::getTitle(*net);
        case BoxType::Narrativa:
            return Engine::Get()->narrativa->GetObjectiveTitle(narrativaObjective);
        default:
            return areLessons ? LocaleManager::getLiteral("obj_lessons_title") : TitleOfExam();
    }
}

Progress BoxMissionData::GetProgress() const {
    switch (type) {
        case BoxType::Story:
            if (!story || story->data->Complete) return {};
            return ProgressOf(*story);
        case BoxType::Mission:
            return Counted(double(mission->Progress), double(MissionDAO::GetTarget(*mission)));
        case BoxType::LifeObjective:
            return ProgressOf(*lifeObjective);
        case BoxType::Network:
            return ProgressOf(*net, *member);
        case BoxType::Narrativa: {
            const std::optional<StoryLineCount> count = CountOf(narrativaObjective);
            return count ? Counted(double(count->value), double(count->target), count->isMoney) : Progress();
        }
        default:
            if (areLessons)
                return Counted(double(ExamDAO::nextExam->Times_study_week), ExamDAO::lessonsAWeek);
            return ExamDAO::nextExam
                       ? TimeLeft(ExamDAO::nextExam->Day, DaysOfMonth(Engine::Get()->current_day))
                       : Progress();
    }
}

Reward BoxMissionData::GetReward() const {
    if (areLessons) return {};
    if (type == BoxType::Exam) return {.money = ExamDAO::PayFor(ExamDAO::worstPassed)};
    if (story) return {.experience = int(story->data->Experience), .money = int(story->data->Money)};
    if (mission)
        return {MissionDAO::GetReward_XP(mission), MissionDAO::GetReward_Personality(mission),
                MissionDAO::GetReward_Money(mission)};
    const LifeObjectivesDAO& dreams = *Engine::Get()->lifeObjectives;
    if (!lifeObjective || dreams.areAllTiersCompleted(lifeObjective->Type)) return {};
    return {.ideas = dreams.getReward(*lifeObjective)};
}
