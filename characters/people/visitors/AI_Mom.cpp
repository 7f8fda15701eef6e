#include "characters/people/visitors/AI_Mom.h"

#include <algorithm>
#include <cmath>

#include "characters/animation/CarriedMonitor.h"
#include "characters/machine/Appointments.h"
#include "characters/machine/PlayerStateManager.h"
#include "characters/people/relations/CastigDAO.h"
#include "characters/people/visitors/MomSays.h"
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
#include "simulation/stories/StoryDAO.h"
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

constexpr int littleMoney = 5, usualMoney = 10, muchMoney = 15;  // a week
constexpr float promisingMark = 6;
constexpr float fewHours = 5, enoughHours = 10, manyHours = 15;  // of study in a week
constexpr int mostWalks = 3;                                     // then she does it from where she stands

// In the save until she has spoken: thousandths of an hour, and 1 more.
constexpr std::string_view weekKey = "week_mom_looks_at";
constexpr float parts = 1000;

// For that week she pays two days later, when she is there to clean.
constexpr PlannedDay payDay{"day_mom_pays"};
constexpr float afterwards = 2 + 13.f / 24;
constexpr std::string_view paidWeekKey = "week_mom_pays_for";

// Her first look at a week tells what she expects: nobody is scolded for that week, and it is paid.
constexpr std::string_view toldRuleKey = "mom_told_what_she_expects";

// Whoever was out on Friday hears her later, and can't have done much about it by the next one: that is left
// out.
constexpr std::string_view lookedKey = "day_mom_looked_in";
constexpr float fewDays = 6;

bool HasJustLookedIn() {
    const std::int64_t day = DAO::SavedNumber(lookedKey);
    return day > 0 && Engine::Get()->current_day - float(day) < fewDays;
}

// After which nobody is scolded for the week before.
bool HasLearnedSinceFriday() {
    return ExamDAO::nextExam && ExamDAO::nextExam->Times_study_week > 0;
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

// Whoever always has something to do would never hear her.
bool AI_Mom::SpeaksFirst() {
    const AI_Mom* const mom = Visiting();
    if (!mom || mom->end || ExamDAO::examPendingToCorrect || !mom->HasPlayerTime()) return false;
    const EPlayerStates state = mom->manager->currentStateEnum;
    return state != PS_EnterHouse && state != PS_ExitHouse &&
           std::ranges::none_of(mom->GetPlayer()->actionQueue, [](const PlayerStateManager::Order& order) {
               return KeepsOthersWaiting(*order);
           });
}

std::optional<AI_Mom::WhatToDo> AI_Mom::LeftToDo() const {
    if (hasSpoken_) return BE_HEARD;
    if (end || hasPlayed_ || scene_ == PS_Paga) return {};  // something has come of this visit
    return toDo;
}

void AI_Mom::ComeForTheWeek(float hoursStudied, std::int64_t lessons) {
    if (lessons >= ExamDAO::lessonsAWeek)  // also of who was tired or hungry
        hoursStudied = std::max(hoursStudied, lessons > ExamDAO::lessonsAWeek ? manyHours : enoughHours);
    const bool hasHeardHer = HasJustLookedIn() || ExamDAO::HasJustPassed();
    const bool isSpared = DAO::SavedNumber(toldRuleKey) == 0 || hasHeardHer;
    const float hoursPaid = isSpared ? std::max(hoursStudied, enoughHours) : hoursStudied;
    DAO::SaveNumber(paidWeekKey, std::llround(hoursPaid * parts));
    payDay.Plan(std::floor(Engine::Get()->current_day) + afterwards);
    if (hasHeardHer) return;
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
    if (Engine::Get()->unexpectedIntruders->MakeMomAppearence(WEEKLY_PAY))
        numHoursStudy = float(DAO::SavedNumber(paidWeekKey)) / parts;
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
    LetChatGoOn();
}

// ---------------------------------------------------------------- the visit

// One can chat all day: she doesn't wait for the end, and it goes on when she has been heard.
void AI_Mom::InterruptChat() {
    PlayerStateManager& player = *GetPlayer();
    if (player.currentStateEnum != PS_ComputerUse || player.currentOrder != EOrderActions::OA_ChatWithFriend)
        return;
    interrupted_ = player.currentOrderQueue;
    player.PauseCurrentAction();
}

void AI_Mom::LetChatGoOn() {
    const auto chat = std::exchange(interrupted_, nullptr);
    if (const Ref<PlayerStateManager> player = GetPlayer(); player && chat) player->ResumAction(chat->id);
}

void AI_Mom::Update() {
    if (IsGameStill() || !GetPlayer()) return;
    if (pause_ > 0) {
        pause_ -= Time::Delta();
        return;
    }
    if (end) {
        if (hasSpoken_ && Ui::IsTherePopupOrQueue()) return;  // not before she is heard
        LetChatGoOn();
        return Leave();
    }
    const EPlayerStates state = manager->currentStateEnum;
    if (state == PS_EnterHouse || state == PS_ExitHouse) return;
    if (state == scene_) {
        hasPlayed_ = true;
        return;
    }
    if (hasPlayed_) return AfterScene();
    if (Engine::Get()->vidstar->action() == VidstarAction::WaitingForPC) return End();  // days pass in a rush

    conditionToAttack = HasPlayerTime();
    if (!conditionToAttack) {
        if (ComesTomorrow()) return End();
        if (IsIdle())
            InterruptChat();
        else
            walks_ = 0;
        manager->currentAction = PA_None;
    } else if (IsIdle()) {
        scene_ == PS_None ? Begin() : GoToScene();
    }
}

// Also while one of the two still walks up to the other.
static bool IsMeetingAnybody(const PlayerStateManager& player) {
    return IsInteraction(player.currentAction) ||
           std::ranges::any_of(Game::instance->friends, [&](const Game::Character& one) {
               return one && one->targetPlayer == &player && IsInteraction(one->currentAction);
           });
}

// Once she has had to wait, she doesn't run after somebody who is on the way somewhere.
bool AI_Mom::HasPlayerTime() const {
    const PlayerStateManager& player = *GetPlayer();
    const EPlayerStates state = player.currentStateEnum;
    if (state == PS_Bronca || state == PS_Paga) return true;
    if (IsMeetingAnybody(player)) return false;
    const bool isFree = state == PS_Idle || IsHerScene(state) || (state == PS_Walk && conditionToAttack);
    return isFree && player.GetObject().IsActive() && player.currentAction != PA_EnterHouse &&
           player.currentAction != PA_ExitHouse && player.currentOrder != EOrderActions::OA_CreateVideo;
}

// While nothing has come of this visit, its reason brings her again. With the monitor in her arms she waits.
bool AI_Mom::ComesTomorrow() const {
    return Visits::IsNight() && toDo != GIVE_MONITOR && LeftToDo() == toDo;
}

void AI_Mom::Begin() {
    if (toDo == BEFORE_EXAM || toDo == MONITORING) {  // the exam may have been while she waited
        if (ExamDAO::examPendingToCorrect) return;
        if (ExamDAO::GetLastExamDone()) toDo = AFTER_EXAM;
    }
    switch (toDo) {
        case WEEKLY_PAY:
            return numHoursStudy >= manyHours ? Congratulations()
                   : numHoursStudy > fewHours || HasLearnedSinceFriday() || ExamDAO::HasJustPassed()
                       ? Paga()
                       : Bronca();
        case BEFORE_EXAM:
            if (!ExamDAO::nextExam) return End();
            return ExamDAO::GetMark(*ExamDAO::nextExam, true) < promisingMark ? Bronca() : Congratulations();
        case MONITORING:
            return numHoursStudy >= enoughHours || HasLearnedSinceFriday() ||
                           DAO::SavedNumber(toldRuleKey) == 0
                       ? Congratulations()
                       : Bronca();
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
            } else if (DAO::SavedNumber(toldRuleKey) == 0) {
                MomSays::WhatSheExpects(numHoursStudy >= enoughHours);
            } else {
                MomSays::AboutTheWeek(numHoursStudy >= enoughHours,
                                      numHoursStudy > 0 || HasLearnedSinceFriday());
            }
            if (toDo == MONITORING) {
                DAO::SaveNumber(weekKey, 0);
                DAO::SaveNumber(toldRuleKey, 1);
                DAO::SaveNumber(lookedKey, std::int64_t(Engine::Get()->current_day));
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
    manager->currentAction = PA_None;
    ReleasePlayer();
}

void AI_Mom::ReleasePlayer() {
    const Ref<PlayerStateManager> player = GetPlayer();
    if (player && IsHerScene(player->currentStateEnum)) player->ChangeState(PS_Idle);
}

// ---------------------------------------------------------------- her scenes

void AI_Mom::Play(EPlayerStates scene, EPlayerActions action) {
    scene_ = scene;
    sceneAction_ = action;
    walks_ = 0;
    GoToScene();
}

// Again whenever she was kept from getting there.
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
    if (CastigDAO::GetIsCastigActive(CastigDAO::noAllowance)) return End();
    GetPlayer()->ChangeState(PS_Paga);
    Play(PS_Paga, PA_Paga_Interaction);
    const int money = numHoursStudy >= manyHours ? muchMoney
                      : numHoursStudy > fewHours ? usualMoney
                                                 : littleMoney;
    Engine::Get()->AddMoney(float(money));
    if (Tutorial::IsRunning()) return;
    hasSpoken_ = true;
    MomSays::HereIsYourAllowance(money, usualMoney);
}

void AI_Mom::RobarPC() {
    Play(PS_StealPC, PA_StealPC);
    GetPlayer()->CancelAllOrders();  // a video waits until she brings it back
}

void AI_Mom::GiveMonitor() {
    GetPlayer()->ChangeState(PS_Paga);  // stands and watches
    Play(PS_GiveMonitor, PA_GiveMonitor);
}

// ---------------------------------------------------------------- what comes of them

void AI_Mom::AfterBronca() {
    GetPlayer()->CancelAllOrders();
    GetPlayer()->ChangeState(PS_Paga);  // stands and watches
    RobarPC();
    if (ExamDAO::GetNumberOfExamsFailed() == 2) Game::instance->AutoSave();  // the last chance begins here
}

void AI_Mom::AfterGiveMonitor() {
    CastigDAO::GiveMonitorUrgent();
    CastigDAO::RemoveCastig(CastigDAO::idCastigMonitorActive);
    End(1);
}

void AI_Mom::ShowAfterMomPopupAndEnd() {
    if (exam->Mom_appeared_after != 0) return End();  // paid meanwhile, as the player moves out
    hasSpoken_ = true;
    MomSays::AboutTheMark(exam->Mark, ExamDAO::GetNumberOfExamsFailed());
    exam->Mom_appeared_after = 1;
    exam->Save();
    DAO::SaveNumber(weekKey, 0);  // that was about all the weeks before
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
    StoryDAO::PostponeVideos(days);  // none can be made meanwhile
    for (TComputer* computer : FindThings<TComputer>()) computer->forceStopSmoke();
    if (monitorToSteal) TechnologyDAO::SetHasMom(true, monitorToSteal->id, monitorToSteal->GetGroup());
}

static const DAO::WhenAnotherGameBegins forget([] { AI_Mom::numHoursStudy = 0; });
