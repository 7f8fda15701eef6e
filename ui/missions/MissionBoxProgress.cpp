// How far each kind of mission is.
#include "characters/machine/PlayerStateManager.h"
#include "data/tables/Exam.h"
#include "data/tables/Life_objective_count.h"
#include "data/tables/Mission.h"
#include "data/tables/Mission_data.h"
#include "data/tables/Mission_life_data.h"
#include "data/tables/Network.h"
#include "data/tables/Network_user.h"
#include "data/tables/Savegame.h"
#include "data/tables/Story.h"
#include "data/tables/Story_data.h"
#include "platform/ui/widgets/Label.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/AgendaDAO.h"
#include "simulation/channel/ChannelType.h"
#include "simulation/channel/NetworkDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/stories/EStoryType.h"
#include "simulation/stories/ExamDAO.h"
#include "simulation/stories/LifeObjectivesDAO.h"
#include "simulation/stories/Story.h"
#include "simulation/stories/StoryDAO.h"
#include "simulation/video/makers/VideoMaker.h"
#include "ui/missions/StoryLineCount.h"
#include "ui/missions/UIHUDMissionsBox.h"

namespace {

float DaysOfMonth(float day) {
    const CalendarDate first{2000, AgendaDAO::GetMonthFromDate(day), 1};  // a leap year
    return float(first.PlusMonths(1).Days() - first.Days());
}

bool AsksForVideo(const DAO::Story& story) {
    using enum EStoryType;
    return std::ranges::any_of(std::array{MakeVideoGaming, MakeVideoMusic, MakeVideoCocina, MakeVideoModa},
                               [&](EStoryType kind) {
                                   const auto row = StoryDAO::GetStoryData(kind);
                                   return row && row->Id == story.Type;
                               });
}

}  // namespace

void UIHUDMissionsBox::ShowTimeLeft(float days, float outOf) {
    progress = days < 0 ? LocaleManager::getLiteral("time_right_now") : LocaleManager::formatTimeLeft(days);
    progressAmount = std::clamp(days / outOf, 0.f, 1.f);
    ShowProgress();
}

void UIHUDMissionsBox::ShowNoProgress() {
    progress.clear();
    progressAmount = 0;
    ShowProgress();
}

// "1.2K/5K"
void UIHUDMissionsBox::ShowProgress(float value, float target) {
    progress =
        LocaleManager::formatNumberShort_Floor(value, 0) + "/" + LocaleManager::formatNumberShort(target, 0);
    progressAmount = target > 0 ? value / target : 1;
    ShowProgress();
}

void UIHUDMissionsBox::InitMission(DAO::Mission& mission, const DAO::Mission_data& missionData) {
    data.mission = &mission;
    data.mData = &missionData;
    title = LocaleManager::getLiteral(missionData.Objective + "_title");
    ShowItem();
    RefreshMission();
}
void UIHUDMissionsBox::RefreshMission() {
    if (!isActive || !data.mission) return;
    const std::int64_t target = data.mission->Milestone ? data.mission->Milestone : data.mData->Value_min;
    ShowProgress(float(data.mission->Progress), float(target));
}

void UIHUDMissionsBox::InitObjective(LifeObjective objective) {
    title = LocaleManager::getLiteral(objective.first + "_title");
    data.lifeObjective = std::move(objective);
    ShowItem();
    RefreshObjective();
}
void UIHUDMissionsBox::RefreshObjective() {
    const auto& [key, dream] = data.lifeObjective;
    if (!isActive || !dream) return;
    const LifeObjectivesDAO& dreams = *Engine::Get()->lifeObjectives;
    const auto count = dreams.GetObjectiveCount(key);
    if (!count) return ShowNoProgress();
    constexpr int rich = 2;  // the nature whose dreams are sums of money
    const auto number = [isMoney = dream->Rasgo == rich](float of) {
        return isMoney ? LocaleManager::formatMoneyShortDigits(of, 0, 5)
                       : LocaleManager::formatNumberShort_Floor(of, 0);
    };
    progress = number(float(count->Progress)) + "/" + number(float(dreams.getMilestone(*dream)));
    progressAmount = dreams.GetObjectivePercentage(key);
    ShowProgress();
}

void UIHUDMissionsBox::InitStory(Story& story) {
    data.story = &story;
    title = AsksForVideo(*story.data)
                ? platform::Join(LocaleManager::getLiteral("history_game_coming_title"), ": ",
                                 VideoMaker::GetVideoTypeName(VideoType(story.data->Param2)))
                : story.GetBrief();
    progressAmount = 0;
    ShowItem();
    RefreshStory();
}
void UIHUDMissionsBox::RefreshStory() {
    if (!isActive || !data.story) return;
    const DAO::Story& row = *data.story->data;
    ShowTimeLeft(row.Finish_date - Engine::Get()->current_day, row.Finish_date - row.Creation_date);
}

void UIHUDMissionsBox::InitNarrativa(EObjetivo objective) {
    data.narrativaObjective = objective;
    title = Engine::Get()->narrativa->GetObjectiveTitle(objective);
    ShowItem();
    RefreshNarrativa();
}
void UIHUDMissionsBox::RefreshNarrativa() {
    if (!isActive) return;
    const std::optional<StoryLineCount> count = CountOf(data.narrativaObjective);
    if (!count) return ShowNoProgress();
    ShowProgress(float(count->value), float(count->target));
    if (progressAmount < 1) return;
    Narrativa& story = *Engine::Get()->narrativa;
    if (data.narrativaObjective == EObjetivo::Casa4_PublicacionesMobil)
        story.OnSelfieMade();
    else if (data.narrativaObjective == EObjetivo::Casa3Colaborador_5videos &&
             Engine::GetChannelType() == ChannelType::Moda)
        story.OnVideoEndEvent();
}

void UIHUDMissionsBox::InitNetwork(const DAO::Network& network, DAO::Network_user& member) {
    data.net = &network;
    data.member = &member;
    title = NetworkDAO::getTitle(network);
    ShowItem();
    RefreshNetwork();
}
void UIHUDMissionsBox::RefreshNetwork() {
    if (!isActive || !data.net) return;
    const DAO::Network& network = *data.net;
    if (network.Cond_views_month || network.Cond_events_month || network.Cond_encargos_month) {
        const std::pair<std::int64_t, std::int64_t> goals[] = {
            {data.member->Month_views, network.Cond_views_month},
            {data.member->Month_events, network.Cond_events_month},
            {data.member->Month_encargos, network.Cond_encargos_month}};
        const auto [value, target] = goals[std::size_t(NetworkDAO::NetworkCondition(data.net))];
        ShowProgress(float(value), float(target));
        if (progressAmount < 1) return;
    }
    isActive = false;
    Hide();
}

void UIHUDMissionsBox::InitExam() {
    if (Engine::Get()->savegameData->House > 0) return Hide();
    title = LocaleManager::getLiteral("obj_school_title");
    ShowItem();
    RefreshExam();
}
void UIHUDMissionsBox::RefreshExam() {
    const Engine& engine = *Engine::Get();
    if (engine.savegameData->House > 0) return Hide();
    data.nextExam = ExamDAO::nextExam;
    Box().alpha = data.nextExam ? 1 : 0;
    if (data.nextExam)
        ShowTimeLeft(data.nextExam->Day - engine.current_day, DaysOfMonth(engine.current_day));
    else
        ShowProgress();
}

// ---- What happened

void UIHUDMissionsBox::OnChannelSubsChange() {
    if (type == BoxType::LifeObjective) RefreshObjective();
    if (type == BoxType::Narrativa) RefreshNarrativa();
    if (type == BoxType::Network) RefreshNetwork();
}
void UIHUDMissionsBox::OnChannelViewsChange() {
    if (type == BoxType::Network) RefreshNetwork();
}
void UIHUDMissionsBox::OnMissionRefresh() {
    if (type == BoxType::Narrativa) RefreshNarrativa();
    if (type == BoxType::LifeObjective) RefreshObjective();
    if (type == BoxType::Mission) RefreshMission();
}
void UIHUDMissionsBox::OnVideoOrPost() {
    if (type == BoxType::Narrativa) RefreshNarrativa();
}
void UIHUDMissionsBox::OnExamDone() {
    if (type == BoxType::Exam) InitExam();
}
