// How far each kind of mission is.
#include "characters/machine/PlayerStateManager.h"
#include "data/tables/Exam.h"
#include "data/tables/Mission.h"
#include "data/tables/Mission_data.h"
#include "data/tables/Network.h"
#include "data/tables/Network_user.h"
#include "data/tables/Savegame.h"
#include "data/tables/Story.h"
#include "platform/core/Unbuilt.h"
#include "platform/ui/widgets/Label.h"
#include "services/texts/LocaleManager.h"
#include "simulation/channel/AgendaDAO.h"
#include "simulation/channel/NetworkDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/stories/ExamDAO.h"
#include "simulation/stories/Story.h"
#include "ui/missions/UIHUDMissionsBox.h"

namespace {

float DaysOfMonth(float day) {
    const CalendarDate first{2000, AgendaDAO::GetMonthFromDate(day), 1};  // a leap year
    return float(first.PlusMonths(1).Days() - first.Days());
}

}  // namespace

void UIHUDMissionsBox::ShowTimeLeft(float days, float outOf) {
    progress = days < 0 ? LocaleManager::getLiteral("time_right_now") : LocaleManager::formatTimeLeft(days);
    progressAmount = std::clamp(days / outOf, 0.f, 1.f);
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
    if (isActive) UNBUILT;
}

void UIHUDMissionsBox::InitStory(Story& story) {
    data.story = &story;
    UNBUILT;  // its title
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
    UNBUILT;  // its title
    ShowItem();
    RefreshNarrativa();
}
void UIHUDMissionsBox::RefreshNarrativa() {
    if (isActive) UNBUILT;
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
void UIHUDMissionsBox::OnExamDone() {
    if (type == BoxType::Exam) InitExam();
}
