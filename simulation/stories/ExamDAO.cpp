#include "simulation/stories/ExamDAO.h"

#include <algorithm>
#include <cmath>
#include <utility>

#include "characters/machine/EOrderActions.h"
#include "characters/machine/OrderQueue.h"
#include "characters/machine/PlayerStateManager.h"
#include "characters/people/visitors/AI_Mom.h"
#include "data/DAOExcel.h"
#include "data/WhenAnotherGameBegins.h"
#include "data/tables/Exam.h"
#include "data/tables/Savegame.h"
#include "data/tables/Video.h"
#include "platform/core/Log.h"
#include "platform/core/Text.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "services/online/LogroID.h"
#include "services/online/Logros.h"
#include "services/startup/Escenario.h"
#include "services/startup/Loader.h"
#include "services/texts/CalendarDate.h"
#include "services/texts/LocaleManager.h"
#include "services/utilities/MathFuncs.h"
#include "simulation/channel/AgendaDAO.h"
#include "simulation/engine/Engine.h"
#include "simulation/engine/VidstarsEnums.h"
#include "simulation/people/Visits.h"
#include "simulation/scene/Game.h"
#include "simulation/scene/PlayersBody.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/vidstar/VidstarAction.h"
#include "simulation/vidstar/VidstarController.h"
#include "world/objects/FindThing.h"
#include "world/objects/people/UnexpectedIntruders.h"
#include "world/objects/ways/TDoor.h"

using DAO::DAOExcel;

DAO::Link<DAO::Exam> ExamDAO::nextExam, ExamDAO::examPendingToCorrect, ExamDAO::lastExamDone;

namespace {

constexpr float unmarked = -1, bestMark = 10, bestFailure = 4;
constexpr float wayToSchool = .1f, leastTimeToStudy = 7;  // days
// The mark for 0, 1, 2 and more study sessions in the month.
constexpr float markBySessions[] = {0, 1, 2, 3, 3, 4, 5, 5, 6, 7, 7, 8, 8, 9, 10};
constexpr float luck = 1;  // how much chance can add to the mark or take away

template <class Test>
DAO::Exam* Latest(Test&& suits) {
    DAO::Exam* latest = nullptr;
    for (DAO::Exam* exam : DAOExcel::Exam->fill())
        if (exam->Id_savegame == Engine::GetSavegame() && suits(*exam) &&
            (!latest || exam->Day >= latest->Day))
            latest = exam;
    return latest;
}

bool IsMarked(const DAO::Exam& exam) {
    return exam.Done == 1 && exam.Mark != unmarked;
}

// Noon on the last day of the month that is `later` months after that of `day`.
float EndOfMonth(float day, int later) {
    const CalendarDate date = LocaleManager::getDateTime(day);
    return LocaleManager::DeFormatDate(CalendarDate{date.Year, date.Month, 1}.PlusMonths(later + 1)) - .5f;
}

// The end of this month, or of the next one if less than a week is left to study.
float FirstFairDay(float currentDay) {
    const float soon = EndOfMonth(currentDay, 0);
    return soon < currentDay + leastTimeToStudy ? EndOfMonth(currentDay, 1) : soon;
}

void PutInAgenda(const DAO::Exam& exam, const Engine& engine) {
    engine.agendaDAO->InsertNewRow(exam.Day, int(engine.current_day), "progress_study_month",
                                   AgendaDAORowType::exam, platform::Join(exam.Id));
}

}  // namespace

// ---- Finding exams

DAO::Link<const DAO::Exam> ExamDAO::GetLastExamWithMark() {
    return Latest(IsMarked);
}

DAO::Link<DAO::Exam> ExamDAO::GetLastExamDone() {
    return Latest([](const DAO::Exam& exam) { return IsMarked(exam) && exam.Mom_appeared_after == 0; });
}

DAO::Link<DAO::Exam> ExamDAO::GetLastExam() {
    return Latest([](const DAO::Exam&) { return true; });
}

std::int64_t ExamDAO::GetNumberOfExamsFailed() {
    return Engine::Get()->savegameData->Failed_exams;
}

void ExamDAO::SyncNextExam() {
    nextExam = Latest([](const DAO::Exam& exam) { return exam.Mark == unmarked && exam.Done == 0; });
}

void ExamDAO::SyncLastExamDone() {
    lastExamDone = GetLastExamDone();
}

void ExamDAO::Init() {
    Engine& engine = *Engine::Get();
    nextExam = examPendingToCorrect = lastExamDone = nullptr;
    if (engine.current_house != 0) return;
    SyncNextExam();
    examPendingToCorrect =
        Latest([](const DAO::Exam& exam) { return exam.Mark == unmarked && exam.Done == 1; });
    SyncLastExamDone();
    // Plan an exam if none is planned and none still waits for its mark.
    if (!nextExam && !examPendingToCorrect) ScheduleNewExam(engine, engine.current_day);
}

void ExamDAO::ScheduleNewExam(Engine& engine, float currentDay) {
    if (engine.current_house != 0) return;
    const DAO::Exam* const last = GetLastExam();
    DAO::Exam* const exam = DAOExcel::Exam->New();
    exam->Id_savegame = Engine::GetSavegame();
    exam->Day = std::max(last ? EndOfMonth(last->Day, 1) : 0, FirstFairDay(currentDay));
    exam->Mark = unmarked;
    exam->Save();
    platform::LogInfo("Scheduling exam to ", LocaleManager::formatDate(exam->Day), " | DAY: ", exam->Day);
    PutInAgenda(*exam, engine);
    SyncNextExam();
}

// During the main tutorial, postpones the exam if less than a week is left to study.
void ExamDAO::LeaveTimeToStudy(float currentDay) {
    const float day = FirstFairDay(currentDay);
    if (!Tutorial::IsMainRunning() || !nextExam || nextExam->Done || nextExam->Day >= day) return;
    const Engine& engine = *Engine::Get();
    engine.agendaDAO->RemoveRows(AgendaDAORowType::exam, nextExam->Day);
    nextExam->Day = day;
    nextExam->Save();
    PutInAgenda(*nextExam, engine);
}

bool ExamDAO::IsDue(float currentDay) {
    return nextExam && !nextExam->Done && currentDay >= nextExam->Day - wayToSchool;
}

bool ExamDAO::CanStudy(float currentDay) {
    return nextExam && !nextExam->Done && nextExam->Day > currentDay;
}

float ExamDAO::DaysToReadLesson() {
    const float read = nextExam ? std::fmod(nextExam->Hours_study_week, HoursOfALesson) : 0;
    return (HoursOfALesson - read) / HoursReadADay;
}

bool ExamDAO::IsExamNextWeek(float currentDay) {
    return nextExam && std::floor(nextExam->Day) - std::floor(currentDay) < 8;
}

// ---- Every hour

void ExamDAO::Update(float currentDay) {
    using enum VidstarAction;
    const Engine& engine = *Engine::Get();
    const VidstarAction action = engine.vidstar->action();
    const Engine::Video film = engine.GetMyVidstarWorkingVideo();
    const bool isAutomatic = film && film->data->Automatic == 1;  // then the film can wait
    if (!Loader::Here().momVisits || engine.current_house != 0 || action == Editing ||
        (action == Recording && !isAutomatic) || action == RespondingComments)
        return;
    LeaveTimeToStudy(currentDay);
    const bool mayMomCome = Visits::IsRightTime();
    if (mayMomCome && IsExamNextWeek(currentDay) && nextExam->Mom_appeared == 0)
        engine.unexpectedIntruders->MakeMomAppearence(AI_Mom::WhatToDo::BEFORE_EXAM);
    SendToExam(currentDay);
    if (examPendingToCorrect && examPendingToCorrect->Mark == unmarked && action != Exam &&
        action != Thinking)
        MarkExam(currentDay);
    if (lastExamDone && lastExamDone->Mom_appeared_after != 0)
        lastExamDone = nullptr;  // Mom has already talked about it
    if (mayMomCome && lastExamDone)
        engine.unexpectedIntruders->MakeMomAppearence(AI_Mom::WhatToDo::AFTER_EXAM);
}

void ExamDAO::SendToExam(float currentDay) {
    using enum EOrderActions;
    const Game::Character player = PlayersBody();
    if (!player) return;
    player->canGoToExam = IsDue(currentDay) && !Tutorial::IsRunning() && !Game::instance->place &&
                          !Engine::Get()->vidstar->LetsTimePass();
    if (!player->canGoToExam || player->IsOrderEnqueued(OA_GoExam)) return;
    player->GiveWayToEvent();
    player->MakeRoom({OA_CreateVideo, OA_GoParty});
    platform::LogInfo("GOTO EXAM");
    player->EnqueueAction(OrderQueue(OA_GoExam, player, FindThing<TDoor>()));
}

void ExamDAO::ExamFinished(bool didGo) {
    if (didGo && nextExam) nextExam->Done = 1;
    examPendingToCorrect = nextExam;
}

void ExamDAO::MarkExam(float currentDay) {
    Engine& engine = *Engine::Get();
    DAO::Exam& exam = *std::exchange(examPendingToCorrect, nullptr);
    platform::LogInfo("mark EXAM ", exam.Id);
    exam.Mark = GetMark(exam, false);
    exam.Finalized = 1;
    if (exam.Mark <= bestFailure) ++engine.savegameData->Failed_exams;
    SyncLastExamDone();
    if (exam.Mark >= bestMark) Logros::Unlock(LogroID::ACH_EXAM_10);
    if (exam.Mark <= 0) Logros::Unlock(LogroID::ACH_EXAM_0);
    Ui::ShowPopupMark(int(exam.Mark));
    ScheduleNewExam(engine, currentDay);
    if (!nextExam) return;
    nextExam->Hours_study_week = exam.Hours_study_week;  // the week's lessons still count
    nextExam->Times_study_week = exam.Times_study_week;
}

float ExamDAO::GetMark(const DAO::Exam& exam, bool isPreview) {
    if (!exam.Done && !isPreview) return 0;
    const float earned =
        markBySessions[std::clamp<std::int64_t>(exam.Times_study_month, 0, std::ssize(markBySessions) - 1)];
    return std::nearbyint(
        std::clamp(earned + (isPreview ? 0 : MathFuncs::RandomRange(-luck, luck)), 0.f, bestMark));
}

int ExamDAO::SessionsToPass() {
    const auto isEnough = [](float mark) { return mark - luck >= float(worstPassed); };
    return int(std::ranges::find_if(markBySessions, isEnough) - std::begin(markBySessions));
}

// Returns what Mom still pays when the player moves out: for the last exam with a mark, for one that waits
// for its mark, and for the last week at school.
float ExamDAO::PayAtFarewell() {
    if (Engine::Get()->current_house != 0) return 0;
    const auto marked = GetLastExamDone();
    return float((marked ? PayFor(int(marked->Mark)) : 0) +
                 (examPendingToCorrect ? PayFor(int(GetMark(*examPendingToCorrect, true))) : 0) +
                 AI_Mom::OwesForTheWeek());
}

void ExamDAO::LeaveSchool() {
    if (const float pay = PayAtFarewell(); pay > 0) Engine::Get()->AddMoney(pay);
    const auto marked = GetLastExamDone();
    // Mark this exam as paid, because Mom may already be on her way to pay for it.
    if (marked && PayFor(int(marked->Mark)) > 0) marked->Mom_appeared_after = 1;
    AI_Mom::ForgetTheWeek();
}

std::string ExamDAO::LessonsSoFar(const DAO::Exam& exam) {
    const std::int64_t needed = SessionsToPass();
    return platform::Join(std::min<std::int64_t>(exam.Times_study_month, needed), "/", needed);
}

bool ExamDAO::IsWeekFull() {
    return nextExam && nextExam->Times_study_week >= mostLessonsAWeek;
}

bool ExamDAO::HasJustPassed() {
    const auto last = GetLastExamWithMark();
    return last && last->Mark >= worstPassed && Engine::Get()->current_day - last->Day < 7;
}

static const DAO::WhenAnotherGameBegins forget([] {
    ExamDAO::nextExam = ExamDAO::examPendingToCorrect = ExamDAO::lastExamDone = nullptr;
});
