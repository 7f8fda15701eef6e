#include "characters/people/collaborators/AI_Colaborator.h"

#include "characters/content/video/PlayerCreateVideoHelper.h"
#include "characters/content/video/VideoOrder.h"
#include "characters/machine/PlayerStateManager.h"
#include "characters/people/collaborators/CommissionVideos.h"
#include "characters/people/guests/HouseParty.h"
#include "data/DAOExcel.h"
#include "data/tables/Course.h"
#include "data/tables/Course_state.h"
#include "data/tables/Game_balance.h"
#include "data/tables/Moda_set.h"
#include "data/tables/Story.h"
#include "data/tables/Video.h"
#include "platform/core/Random.h"
#include "platform/core/Time.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "services/interface/Bubble.h"
#include "services/messages/Messages.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/Collaborators.h"
#include "simulation/market/Courses.h"
#include "simulation/stories/StoryDAO.h"
#include "simulation/stories/StoryFactory.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/vidstar/VidstarController.h"
#include "world/furnishing/ObjectsLoader.h"
#include "world/furnishing/rooms/ModaSpots.h"
#include "world/objects/FindThing.h"
#include "world/objects/HouseRules.h"
#include "world/objects/computer/TComputer.h"
#include "world/objects/furniture/TShelvesBooks.h"
#include "world/objects/work/TModaDesk.h"

using namespace platform;
using enum EPlayerStates;
using enum EPlayerActions;
using enum EOrderActions;
using Step = VideoMaker::EState;

COMPONENT_FROM(AI_Colaborator, AI_Base)

namespace {

constexpr float betweenLooks = .4f;  // game days
constexpr float longestWait = 1;     // game days of waiting for a place to work
constexpr float longestStart = 8;    // seconds; teammates don't all begin at once

}  // namespace

void AI_Colaborator::Init() {
    AI_Base::Init();
    initialDelay = Random::Shared().Range(0.f, longestStart);
    const auto lookAgain = [this](const auto&) { timeCount = 0; };
    Listen(Message<EventOpenBox>(), lookAgain);                // the box may hold what the video lacks
    Listen(Message<EventStoryRefresh>(), lookAgain);           // the player may have passed on a request
    Listen(Message<EventMoneyChange>(), [this](const auto&) {  // the missing thing may have been ordered
        if (manager->currentAction == PA_StandAngry) timeCount = 0;
    });
}

bool AI_Colaborator::IsThereAFreeComputer() const {
    return bool(Game::instance->GetRealFreeComputer(manager.Get()));
}

// True if a video that the teammate sets up alone could be recorded now.
bool AI_Colaborator::CanUseBestComputer() const {
    const Ref<TComputer> best = Game::instance->GetBestRealComputer();
    return best && VideoOrder::CanTake(*manager, *best) &&
           !Game::instance->IsComputerRenderingOrUploading(*best);
}

void AI_Colaborator::Update() {
    if (IsGameStill() || !colaborator || Engine::Get()->SpeedFactor() == 0 || HasToGo()) return;
    // A teammate who would go home to sleep waits for the star who is on the way to them.
    if ((IsBedtime() || IsTired()) && HouseParty::MeetsTheStar(*manager)) return;
    const Ref<Engine> engine = Engine::Get();
    const Engine::Video video = engine->GetCurrentWorkingVideo(manager->vidstarID);
    const int step = video ? int(video->status) : -1;
    if (std::exchange(lastStep_, step) != step && !IsAtWork())
        timeCount = initialDelay = 0;  // begin the new step of the video at once
    const bool isInventing = colaborator->isDiscoveringReceta || colaborator->isDiscoveringModaSet;
    if (initialDelay > 0 && !isInventing) {
        initialDelay -= Time::Delta();
        return;
    }
    if (!IsAtWork() && manager->currentStateEnum != PS_Walk) timeAction -= engine->delta_time;
    if (IsBedtime()) timeAction = std::min(timeAction, 0.f);
    if (HasHadEnough()) manager->EndAction();  // the state then ends the pastime
    // Don't let a break come first if the player has left the video to the teammate, who can begin now.
    if (step == int(Step::Thinking) && IsAtLeisure() && CanUseBestComputer()) {
        forceMove = false;
        timeAction = 0;
    }
    if (IsAtLeisure() && (forceMove || timeAction <= 0)) NewAction(forceMove);
    if (timeCount < 0) {
        NewAction(false);
        timeCount = betweenLooks;
    }
    timeCount -= engine->delta_time;
    timeAction -= engine->delta_time;
}

bool AI_Colaborator::IsTired() const {
    return std::min(colaborator->hunger(), colaborator->energy()) <= minHungerOrSleepToWork;
}

bool AI_Colaborator::IsAtWork() const {
    const EPlayerActions action = manager->currentAction;
    const PlayerStateManager::Order& order = manager->currentOrderQueue;
    return manager->currentStateEnum == PS_Study || action == PA_Study || action == PA_CreateRecetaAuto ||
           action == PA_CreateModaSetAuto || (order && order->order == OA_CreateVideo && order->isActive);
}

bool AI_Colaborator::HasToGo() {
    if (manager->isCollaborator && !Engine::Get()->collaborators->IsOnVacation(manager->vidstarID))
        return false;
    const Ref<PlayerStateManager> player = GetPlayer();
    const bool waitsForGoodbye = player && player->IsOrderEnqueued(OA_BreakCol);
    const EPlayerActions action = manager->currentAction;
    if (action == PA_ExitHouse || IsInteraction(action) || IsDuo(action) || waitsForGoodbye) return true;
    ForceGoToSleep();
    return true;
}

void AI_Colaborator::DropEverything() {
    manager->CancelAllOrders();
    manager->ChangeState(PS_Idle);
}

void AI_Colaborator::ForceGoToSleep() {
    manager->CancelAllOrders();
    Leave();
    colaborator->nextAction = VidstarAction::Resting;
    colaborator->SetHunger(100);
    forceMove = true;
}

void AI_Colaborator::StayToTalk() {
    constexpr float untilTheNextWord = 2;  // seconds
    // Whoever goes shopping for an outfit has an order for that, and goes all the same.
    const bool isGoingHome = manager->currentAction == PA_ExitHouse && manager->currentOrder == OA_None;
    if (isGoingHome) DropEverything();
    initialDelay = std::max(initialDelay, untilTheNextWord);
}

// ---------------------------------------------------------------- what comes next

void AI_Colaborator::NewAction(bool forceWalk) {
    const EPlayerActions action = manager->currentAction;
    const EPlayerStates state = manager->currentStateEnum;
    if (IsInteraction(action) || action == PA_ExitHouse || state == PS_EnterHouse) return;
    if (IsTired() && !IsDuo(action)) return ForceGoToSleep();
    const Ref<Engine> engine = Engine::Get();
    Engine::Video video = engine->GetCurrentWorkingVideo(manager->vidstarID);
    if (forceWalk && action == PA_None) return MakeRoom(video.get());
    if (!video) {
        TakeUpCommission();
        video = engine->GetCurrentWorkingVideo(manager->vidstarID);
    }
    // Stop being angry about something that a video lacks if the video no longer exists.
    if (!video && action == PA_StandAngry) return DropEverything();
    const EOrderActions order = manager->currentOrder;
    if (order == OA_Course || order == OA_CreateRecetaAuto || order == OA_ResponseComents ||
        order == OA_CreateModaSetAuto || IsDuo(action))
        return;
    if ((video && WorkOn(*video)) || GoOnWithCourse() || GoOnWithRecipe() || GoOnWithOutfit()) return;
    const EPlayerStates before = manager->previousStateEnum;
    const bool hasJustCome =
        action == PA_None && ((before == PS_EnterHouse && state == PS_Idle) || before == PS_UseFreezer);
    if (IsAtLeisure() && (timeAction <= 0 || hasJustCome)) ChoosePastime();
}

void AI_Colaborator::MakeRoom(const VideoMaker* video) {
    if (manager->currentOrder != OA_CreateVideo) return TakeBreak();
    const bool isHeldUp = video && video->status <= Step::Editing;
    if (manager->uiBubble)
        manager->uiBubble->SetOnce(isHeldUp ? Bubble::SPRITE_FURIOUS : Bubble::SPRITE_VIDEO_FINISH, 1);
}

// ---------------------------------------------------------------- work

void AI_Colaborator::TakeUpCommission() {
    const Ref<Engine> engine = Engine::Get();
    const auto row = StoryDAO::GetAssignedStory(manager->vidstarID);
    const Story* story = row ? engine->storyFactory->GetStory(*row) : nullptr;
    if (story && !engine->GetVideoInProgressByVidstarStory(manager->vidstarID, story))
        CommissionVideos::createAssignedStoryVideo(*story, *colaborator);
}

bool AI_Colaborator::WorkOn(VideoMaker& video) {
    // Don't work on a video that belongs to somebody else.
    if (video.data->Id_vidstar != manager->vidstarID) return true;
    if (video.status == Step::WaitingNeeds) CommissionVideos::ChooseToolsAgain(video);
    // What is missing no longer matters once there is film, which would be thrown away.
    const bool isFilmed =
        video.status == Step::Editing || video.status == Step::Pending || !video.clips.empty();
    if (!isFilmed && !CommissionVideos::HasWhatItNeeds(video)) {
        video.status = Step::WaitingNeeds;
        if (manager->currentAction == PA_StandAngry) return true;
        DropEverything();
        return PlayerCreateVideoHelper::GoAngry(*manager);
    }
    const bool isOrdered = manager->currentOrder == OA_CreateVideo;
    switch (video.status) {
        case Step::Thinking:
            if (isOrdered && !video.data->Automatic) return true;  // the player is about to set it up
            [[fallthrough]];
        case Step::WaitingNeeds:
            video.status = Step::Thinking;
            CommissionVideos::SetUpAlone(video, *colaborator);
            video.NextStep();
            DropEverything();
            return true;
        case Step::Recording:
            if (!isOrdered || manager->currentStateEnum == PS_Idle) GoToWork();
            return true;
        case Step::Editing:
            if (isOrdered) return true;
            if (!PlayerCreateVideoHelper::CanEdit(*manager, video)) return false;
            GoToWork();
            return true;
        default:
            return isOrdered;
    }
}

// Lets the teammate work on the video. If that hasn't been possible for a day, the teammate gives up
// for now, and dances.
void AI_Colaborator::GoToWork() {
    if (manager->currentOrder != OA_CreateVideo) manager->CancelAllOrders();
    if (manager->CreateVideo(manager->vidstarID)) return heldUpSince_.reset();
    const float today = Engine::Get()->current_day;
    if (!heldUpSince_) heldUpSince_ = today;
    if (today - *heldUpSince_ < longestWait) return;
    if (manager->uiBubble) manager->uiBubble->SetOnce(Bubble::SPRITE_FURIOUS, 1);
    manager->CancelAllOrders();
    Begin(ECanDO::Dance);
}

// A teammate begins to study only if nobody of the team is studying, and a bookshelf is free.
bool AI_Colaborator::GoOnWithCourse() {
    Courses& courses = *Engine::Get()->courses;
    const auto begun = courses.GetActualCourseState(manager->vidstarID);
    const auto course = begun ? courses.GetCourse(int(begun->Course_type)) : nullptr;
    if (!course || courses.GetIsCoursePending(manager->vidstarID)) return false;
    auto* shelf = FindThing<TShelvesBooks>([](const TShelvesBooks& one) { return !one.isBeingUsed; });
    if (!shelf || HouseRules::FindReader()) return false;
    colaborator->futureCourse = course;
    colaborator->nextAction = VidstarAction::Coursing;
    manager->BeginNow({OA_Course, manager, Ref<TObject>(shelf)}, PS_Study, PA_Study);
    courses.vidstarCourse = manager->vidstarID;
    forceMove = true;
    timeAction = .01f;
    return true;
}

bool AI_Colaborator::GoOnWithRecipe() {
    if (!colaborator->isDiscoveringReceta) return false;
    colaborator->nextAction = VidstarAction::CreateRecetaAuto;
    manager->BeginNow({OA_CreateRecetaAuto, manager}, PS_CreateRecetaAuto, PA_CreateRecetaAuto);
    return true;
}

// Lets the teammate make the planned outfit even if its order was lost, because the player has paid for it.
bool AI_Colaborator::GoOnWithOutfit() {
    const bool wasCalledAway = colaborator->createModaSetInfo && !colaborator->hasModaSetReady &&
                               !manager->IsOrderEnqueued(OA_CreateModaSetAuto);
    if (!colaborator->isDiscoveringModaSet && !wasCalledAway) return false;
    if (manager->currentAction == PA_CreateModaSetAuto) return true;
    if (colaborator->GetCreateModaSetThink_RemainingTime() <= 0)
        colaborator->SetCreateModaSetThink_RemainingTime(
            float(DAO::DAOExcel::Game_balance->moda_collabs_time_creating->Value));
    OrderQueue order(OA_CreateModaSetAuto, manager, Ref<TObject>(FindThing<TModaDesk>()));
    order.modaStatedata.colaboratorStartAction =
        Engine::Get()->objectsLoader->GetFreeModaSeat_Collaborator(manager);
    manager->BeginNow(std::move(order), PS_CreateModaSetAuto, PA_CreateModaSetAuto);
    return true;
}
