#include "characters/people/visitors/AI_Mom.h"

#include <algorithm>
#include <cmath>

#include "characters/animation/CarriedMonitor.h"
#include "characters/machine/Appointments.h"
#include "characters/machine/PlayerStateManager.h"
#include "characters/people/relations/CastigDAO.h"
#include "characters/people/visitors/MomSays.h"
#include "characters/states/social/FaceToFace.h"
#include "data/WhenAnotherGameBegins.h"
#include "data/tables/Exam.h"
#include "data/tables/Player_dataQueries.h"
#include "data/tables/Savegame.h"
#include "platform/core/Time.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "services/startup/Loader.h"
#include "simulation/engine/Engine.h"
#include "simulation/people/Visits.h"
#include "simulation/shops/TechnologyDAO.h"
#include "simulation/stories/ExamDAO.h"
#include "simulation/stories/PlannedDay.h"
#include "simulation/vidstar/VidstarController.h"
#include "world/objects/FindThing.h"
#include "world/objects/computer/TComputer.h"
#include "world/objects/computer/TMonitor.h"
#include "world/objects/people/UnexpectedIntruders.h"

using namespace platform;
using enum EPlayerStates;
using enum EPlayerActions;
using enum AI_Mom::WhatToDo;

COMPONENT_FROM(AI_Mom, AI_Base)

namespace {

constexpr int littleMoney = 5, usualMoney = 10, muchMoney = 15;  // per week
constexpr float promisingMark = 6;
constexpr float fewHours = 5, enoughHours = 10, manyHours = 15;  // of study in a week
// If mom hasn't reached the place of her scene after this many tries, she begins the scene where she stands.
constexpr int mostWalks = 3;

// The saved number is 0 if mom needn't speak about a week, otherwise the hours studied times 1000, plus 1.
constexpr std::string_view weekKey = "week_mom_looks_at";
constexpr float parts = 1000;

// Mom pays for a school week two days after its end, at 13:00 at the earliest.
constexpr PlannedDay payDay{"day_mom_pays"};
constexpr float afterwards = 2 + 13.f / 24;
constexpr std::string_view paidWeekKey = "week_mom_pays_for";

int AllowanceFor(float hoursStudied) {
    return hoursStudied >= manyHours ? muchMoney : hoursStudied > fewHours ? usualMoney : littleMoney;
}

float PaidWeek() {
    return float(DAO::SavedNumber(paidWeekKey)) / parts;
}

bool IsAtTheComputer(EPlayerStates scene) {
    return scene == PS_StealPC || scene == PS_GiveMonitor;
}

}  // namespace

const AI_Mom* AI_Mom::Visiting() {
    const Game::Character mom = Game::instance->momReference;
    return mom ? dynamic_cast<const AI_Mom*>(mom->currentAI.Get()) : nullptr;
}

bool AI_Mom::IsHerScene(EPlayerStates state) {
    return state == PS_Bronca || state == PS_Congratulate || state == PS_Paga || state == PS_Present;
}

// True if the player's next order has to wait, because mom wants something from the player first.
bool AI_Mom::SpeaksFirst() {
    const AI_Mom* const mom = Visiting();
    if (!mom || ExamDAO::examPendingToCorrect || !mom->HasPlayerTime()) return false;
    const bool isHeardSoon = mom->hasSpoken_ && Ui::IsTherePopupOrQueue() && !Tutorial::IsRunning();
    if (mom->end && !isHeardSoon) return false;
    const EPlayerStates state = mom->manager->currentStateEnum;
    return state != PS_EnterHouse && state != PS_ExitHouse &&
           std::ranges::none_of(mom->GetPlayer()->actionQueue, [](const PlayerStateManager::Order& order) {
               return KeepsOthersWaiting(*order);
           });
}

std::optional<AI_Mom::WhatToDo> AI_Mom::LeftToDo() const {
    if (hasSpoken_) return BE_HEARD;
    if (end || hasPlayed_ || scene_ == PS_Paga) return {};  // this visit has had its effect
    return toDo;
}

// Plans the day on which mom pays for the week, and her visit to speak about the studies. In the week after a
// passed exam, she comes to speak only if the player has studied enough. If she keeps the monitor when the
// week ends, she pays, but doesn't come to speak.
void AI_Mom::ComeForTheWeek(float hoursStudied, std::int64_t lessons) {
    if (lessons >= ExamDAO::lessonsAWeek) hoursStudied = std::max(hoursStudied, enoughHours);
    DAO::SaveNumber(paidWeekKey, std::llround(hoursStudied * parts));
    payDay.Plan(std::floor(Engine::Get()->current_day) + afterwards);
    if (Engine::Get()->vidstar->action() == VidstarAction::WaitingForPC) return;
    if (hoursStudied < enoughHours && ExamDAO::HasJustPassed()) return;
    DAO::SaveNumber(weekKey, 1 + std::llround(hoursStudied * parts));
    ComeAgain();
}

void AI_Mom::ComeAgain() {
    const std::int64_t week = DAO::SavedNumber(weekKey);
    if (week == 0 || !Loader::Here().momVisits || !Visits::IsRightTime()) return;
    if (Engine::Get()->unexpectedIntruders->MakeMomAppearence(MONITORING))
        numHoursStudy = float(week - 1) / parts;
}

void AI_Mom::ComeToPay() {
    if (!payDay.HasCome(Engine::Get()->current_day) || !Visits::IsRightTime()) return;
    if (Engine::Get()->unexpectedIntruders->MakeMomAppearence(WEEKLY_PAY)) numHoursStudy = PaidWeek();
}

int AI_Mom::OwesForTheWeek() {
    return payDay.IsPlanned() ? AllowanceFor(PaidWeek()) : 0;
}

void AI_Mom::ForgetTheWeek() {
    payDay.Forget();
    DAO::SaveNumber(weekKey, 0);
}

void AI_Mom::Init() {
    AI_Base::Init();
    manager->AnimatorResetTrigger("clean_right");
    manager->AnimatorResetTrigger("clean_left");
    if (TMonitor* monitor = toDo == GIVE_MONITOR ? CastigDAO::FindTakenMonitor() : nullptr) {
        manager->monitorToGive = monitor->GetObject();
        CarriedMonitor::PickUp(*manager, monitor->GetObject());
    }
    hasSpoken_ = toDo == BE_HEARD;
    if (hasSpoken_) End(1);
}

void AI_Mom::OnDestroy() {
    ReleasePlayer();
}

// ---------------------------------------------------------------- the visit

void AI_Mom::Update() {
    if (IsGameStill() || !GetPlayer()) return;
    if (pause_ > 0) {
        pause_ -= Time::Delta();
        return;
    }
    if (end) {
        if (hasSpoken_ && Ui::IsTherePopupOrQueue()) return StandBeforePlayer();  // until her words are read
        return Leave();
    }
    const EPlayerStates state = manager->currentStateEnum;
    if (state == PS_EnterHouse || state == PS_ExitHouse) return;
    if (state == scene_) {
        hasPlayed_ = true;
        return;
    }
    if (scene_ == PS_StealPC && hasPlayed_ && turnsBack_ > 0) {
        turnsBack_ -= Time::Delta();
        return StandBeforePlayer();
    }
    if (hasPlayed_) return AfterScene();
    // End the visit, because time runs fast while the player waits for the monitor.
    if (Engine::Get()->vidstar->action() == VidstarAction::WaitingForPC) return End();
    // The player has paid for the first move meanwhile, so the school week no longer matters.
    if ((toDo == WEEKLY_PAY || toDo == MONITORING) && Engine::Get()->current_house != 0) return End();

    conditionToAttack = HasPlayerTime();
    if (!conditionToAttack) {
        if (!IsIdle()) walks_ = 0;
        manager->EndAction();
    } else if (IsIdle()) {
        scene_ == PS_None ? Begin() : GoToScene();
    }
}

void AI_Mom::StandBeforePlayer() {
    FaceToFace::Turn(*manager, *GetPlayer());
    FaceToFace::KeepDistance(*manager, *GetPlayer());
}

// True while the player is with somebody, and as soon as one of them walks up to the other.
static bool IsMeetingAnybody(const PlayerStateManager& player) {
    return IsInteraction(player.currentAction) ||
           std::ranges::any_of(Game::instance->friends, [&](const Game::Character& one) {
               return one && one->targetPlayer == &player && IsInteraction(one->currentAction);
           });
}

// A walking player counts as free only if they were free before.
bool AI_Mom::HasPlayerTime() const {
    const PlayerStateManager& player = *GetPlayer();
    const EPlayerStates state = player.currentStateEnum;
    if (state == PS_Bronca || state == PS_Paga) return true;
    if (IsMeetingAnybody(player)) return false;
    const bool isFree = state == PS_Idle || IsHerScene(state) || (state == PS_Walk && conditionToAttack);
    return isFree && player.GetObject().IsActive() && player.currentAction != PA_ExitHouse &&
           player.currentOrder != EOrderActions::OA_CreateVideo;
}

void AI_Mom::Begin() {
    if (toDo == BEFORE_EXAM || toDo == MONITORING) {  // the exam may have taken place while she waited
        if (ExamDAO::examPendingToCorrect) return;
        if (ExamDAO::GetLastExamDone()) toDo = AFTER_EXAM;
    }
    switch (toDo) {
        case WEEKLY_PAY:
            return numHoursStudy >= manyHours                             ? Congratulations()
                   : numHoursStudy > fewHours || ExamDAO::HasJustPassed() ? Paga()
                                                                          : Bronca();
        case BEFORE_EXAM:
            if (!ExamDAO::nextExam) return End();
            return ExamDAO::GetMark(*ExamDAO::nextExam, true) < promisingMark ? Bronca() : Congratulations();
        case MONITORING:
            return numHoursStudy >= enoughHours ? Congratulations() : Bronca();
        case GIVE_MONITOR:
            return manager->monitorToGive ? GiveMonitor() : AfterGiveMonitor();
        default:
            exam = ExamDAO::GetLastExamDone();
            if (!exam) return End();
            nextExamMark = int(std::nearbyint(exam->Mark));
            StartConsequence();
    }
}

void AI_Mom::AfterScene() {
    const EPlayerStates played = std::exchange(scene_, PS_None);
    hasPlayed_ = false;
    constexpr float afterWords = 2;  // seconds
    switch (toDo) {
        case WEEKLY_PAY:
            return played == PS_Paga ? End() : Paga();
        case BEFORE_EXAM:
        case MONITORING:
            if (const auto next = ExamDAO::nextExam) {
                next->Mom_appeared = 1;
                next->Save();
            }
            hasSpoken_ = true;
            if (toDo == BEFORE_EXAM) {
                MomSays::BeforeTheExam(played == PS_Congratulate);
            } else {
                MomSays::AboutTheWeek(played == PS_Congratulate, numHoursStudy > 0);
                DAO::SaveNumber(weekKey, 0);
            }
            return End(afterWords);
        case GIVE_MONITOR:
            return AfterGiveMonitor();
        default:
            return played == PS_Bronca ? AfterBronca() : ShowAfterMomPopupAndEnd();
    }
}

void AI_Mom::End(float pause) {
    end = true;
    pause_ = pause;
    manager->EndAction();
    ReleasePlayer();
}

void AI_Mom::ReleasePlayer() {
    const Ref<PlayerStateManager> player = GetPlayer();
    if (player && IsHerScene(player->currentStateEnum)) player->ChangeState(PS_Idle);
}

// ---------------------------------------------------------------- mom's scenes

void AI_Mom::Play(EPlayerStates scene, EPlayerActions action) {
    scene_ = scene;
    sceneAction_ = action;
    walks_ = 0;
    GoToScene();
}

// Sends mom to the computer or to the player. Called again each time something has stopped her.
void AI_Mom::GoToScene() {
    if (IsAtTheComputer(scene_))
        Order(scene_, sceneAction_, FindThing<TComputer>());
    else
        Approach(*GetPlayer(), scene_, sceneAction_);
    if (++walks_ > mostWalks) manager->currentOrderQueue->targetObject = nullptr;
}

void AI_Mom::StartConsequence() {
    nextExamMark >= ExamDAO::worstPassed ? Congratulations() : Bronca();
}
void AI_Mom::Congratulations() {
    Play(PS_Congratulate, PA_Congratulate_Interaction);
}
void AI_Mom::Bronca() {
    Play(PS_Bronca, PA_Bronca_Interaction);
}
void AI_Mom::Present() {
    Play(PS_Present, PA_Present_Interaction);
}

void AI_Mom::Paga() {
    payDay.Forget();
    if (Engine::Get()->current_house != 0) return End();  // already paid when the player moved out
    if (CastigDAO::GetIsCastigActive(CastigDAO::noAllowance)) return End();
    GetPlayer()->ChangeState(PS_Paga);
    Play(PS_Paga, PA_Paga_Interaction);
    const int money = AllowanceFor(numHoursStudy);
    Engine::Get()->AddMoney(float(money));
    if (Tutorial::IsRunning()) return;
    hasSpoken_ = true;
    MomSays::HereIsYourAllowance(money, usualMoney);
}

void AI_Mom::RobarPC() {
    Play(PS_StealPC, PA_StealPC);
    GetPlayer()->PauseAllOrders_CancelOthers();  // an unfinished video or course can be resumed later
}

void AI_Mom::GiveMonitor() {
    GetPlayer()->ChangeState(PS_Paga);  // the star stands and watches
    Play(PS_GiveMonitor, PA_GiveMonitor);
}

// ---------------------------------------------------------------- what follows the scenes

void AI_Mom::AfterBronca() {
    GetPlayer()->PauseAllOrders_CancelOthers();
    GetPlayer()->ChangeState(PS_Paga);  // the star stands and watches
    RobarPC();
    if (ExamDAO::GetNumberOfExamsFailed() == 2) Game::instance->AutoSave();  // the last chance begins
}

void AI_Mom::AfterGiveMonitor() {
    CastigDAO::GiveMonitorUrgent();
    CastigDAO::RemoveCastig(CastigDAO::idCastigMonitorActive);
    End(1);
}

void AI_Mom::ShowAfterMomPopupAndEnd() {
    if (exam->Mom_appeared_after != 0) return End();  // already paid for when the player moved out
    hasSpoken_ = true;
    MomSays::AboutTheMark(exam->Mark, ExamDAO::GetNumberOfExamsFailed());
    exam->Mom_appeared_after = 1;
    exam->Save();
    DAO::SaveNumber(weekKey, 0);  // her words also covered the weeks before
    AddCastigs();
    End();
}

void AI_Mom::AddCastigs() {
    const Ref<Engine> engine = Engine::Get();
    if (nextExamMark >= ExamDAO::worstPassed) return engine->AddMoney(float(ExamDAO::PayFor(nextExamMark)));
    const std::int64_t failed = ExamDAO::GetNumberOfExamsFailed();
    if (failed != 1 && failed != 2) {
        if (monitorToSteal) monitorToSteal->GetObject().SetActive(true);  // nobody would bring it back
        return CarriedMonitor::PutDown(*manager);
    }
    const float days = 2 * float(failed);
    CastigDAO::AddCastig(CastigDAO::monitorTaken, engine->current_day + days);
    for (TComputer* computer : FindThings<TComputer>()) computer->forceStopSmoke();
    if (monitorToSteal) TechnologyDAO::SetHasMom(true, monitorToSteal->id, monitorToSteal->GetGroup());
}

static const DAO::WhenAnotherGameBegins forget([] { AI_Mom::numHoursStudy = 0; });
