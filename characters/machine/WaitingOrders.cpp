#include "characters/machine/WaitingOrders.h"

#include "characters/content/video/VideoOrder.h"
#include "characters/machine/OrderKinds.h"
#include "characters/machine/PlayerStateManager.h"
#include "characters/machine/Whereabouts.h"
#include "characters/people/behaviours/AI_Talk.h"
#include "characters/states/house/PlayerUseFreezerState.h"
#include "characters/states/social/BasePlayerInteractionState.h"
#include "data/DAOExcel.h"
#include "data/OfThisGame.h"
#include "data/tables/Course.h"
#include "data/tables/Food_data.h"
#include "data/tables/Friend_data.h"
#include "data/tables/Jobs_data.h"
#include "data/tables/Moda_set.h"
#include "data/tables/Video.h"
#include "platform/scene/SceneObject.h"
#include "services/interface/Errands.h"
#include "services/interface/Tutorial.h"
#include "services/saving/OnlyInSaves.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/Courses.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/vidstar/VidstarController.h"
#include "world/objects/FindThing.h"
#include "world/objects/computer/TComputer.h"
#include "world/objects/people/TPlayer.h"

using enum EOrderActions;
using DAO::DAOExcel;

namespace {

// True if a video goes on after loading. If it was paused, it waits until the player resumes it: see
// UnfinishedWork.cpp.
bool GoesOnWithVideo(const PlayerStateManager& star, const OrderQueue& order) {
    return (VideoOrder::GoesOnByItself(order) || order.waitsForEvent) && VideoOrder::VideoOf(star);
}

// True for an automatic video that is paused. Without its order, it would go on by itself after loading.
bool IsAutomaticOnLater(const PlayerStateManager& star, const OrderQueue& order) {
    const auto video = VideoOrder::VideoOf(star);
    return video && video->data->Automatic == 1 && !order.waitsForEvent && !VideoOrder::GoesOnByItself(order);
}

bool IsKept(const PlayerStateManager& star, const OrderQueue& order) {
    if (Tutorial::IsMainRunning() && order.order != OA_Job) return false;  // the guide asks for it again
    if (order.order == OA_CreateVideo) return GoesOnWithVideo(star, order) || IsAutomaticOnLater(star, order);
    if (star.IsDone(order)) return false;
    const OrderKind& kind = OrderKind::Of(order.order);
    const bool isMomsMeal = order.order == OA_Eat && order.wantedState == EPlayerStates::PS_ExitHouse;
    if (kind.whenLeft == OrderKind::GoesOn || isMomsMeal) return true;
    const bool isCurrent = order.isActive && star.currentOrderQueue.get() == &order;
    const auto* const together = dynamic_cast<const BasePlayerInteractionState*>(star.currentState);
    const bool isBegun =
        isCurrent && star.currentStateEnum == order.wantedState && !(together && together->IsWorthKeeping());
    // Forget what two do together if the other person has left, or is a visitor who came to talk.
    const bool lacksPartner =
        order.playerIsActive &&
        (!order.targetPlayer || dynamic_cast<const AI_Talk*>(order.targetPlayer->currentAI.Get()));
    return kind.whenLeft == OrderKind::UnlessBegun && !isBegun && !lacksPartner;
}

constexpr std::string_view keptOrder = "order", keptMeal = "meal", keptPlace = "place";
namespace At {
enum {
    Kind,
    IsActive,
    IdFriend,
    IdFood,
    EatsOwnFood,
    IdJob,
    Minutes,
    IdVideo,
    Motivation,
    Course,
    Subject,
    Adequation,
    Shop,      // one more than its StoreType
    Together,  // milliseconds
    IsPaid,
    Salary,
    Contract,  // days
    Improved,  // one more than the group of the computer that gets the parts
    Wanted,    // stands first in the shop
    Count
};
}
constexpr float minutesOfDay = 24 * 60, thousand = 1000;
constexpr std::int64_t afterEvent = 2;  // `IsActive` of an order that waits for an event or an exam

void KeepOrder(const PlayerStateManager& star, const OrderQueue& order) {
    std::vector<std::int64_t> numbers(At::Count);
    numbers[At::Kind] = int(order.order);
    numbers[At::IsActive] =
        order.waitsForEvent ? afterEvent : std::int64_t(VideoOrder::GoesOnByItself(order));
    if (order.friendData) numbers[At::IdFriend] = order.friendData->Id;
    if (order.foodToEat) numbers[At::IdFood] = order.foodToEat->Id;
    numbers[At::EatsOwnFood] = order.eatsOwnFood;
    if (order.jobData && order.jobData->work) {
        numbers[At::IdJob] = order.jobData->work->Id;
        // Another job may wait behind the one that the star is at.
        const bool isWorked =
            star.currentOrderQueue.get() == &order && star.vidstar->action() == VidstarAction::DoingJob;
        numbers[At::Minutes] = std::lround(
            minutesOfDay * (isWorked ? star.vidstar->jobRemainingTime : order.jobData->remaining));
    }
    if (order.order == OA_Course && star.vidstar->futureCourse)
        numbers[At::Course] = star.vidstar->futureCourse->Type;
    numbers[At::IdVideo] = order.id_vidstar_video;
    numbers[At::Motivation] = order.tweetStatedata.motivacion;
    numbers[At::Subject] = int(order.talkSubject);
    numbers[At::Adequation] = order.talkAdequation;
    numbers[At::Shop] = int(order.store) + 1;
    numbers[At::Wanted] = order.wantedInStore;
    if (order.order == OA_Shop && order.targetObjectExtra)
        numbers[At::Improved] = order.targetObjectExtra->GetGroup() + 1;
    const auto* const together = dynamic_cast<const BasePlayerInteractionState*>(star.currentState);
    if (together && star.currentOrderQueue.get() == &order)
        numbers[At::Together] = std::llround(together->SecondsTogether() * thousand);
    numbers[At::IsPaid] = order.isPaid;
    if (order.order == OA_AskCollaboration && order.targetPlayer) {
        numbers[At::Salary] = std::llround(order.targetPlayer->pendingCollaboratorSalary * thousand);
        numbers[At::Contract] = std::llround(order.targetPlayer->pendingCollaboratorDuration);
    }
    const std::string& post = order.tweetStatedata.literal;
    // An order to make a video keeps no place, because it looks for its place again.
    const bool hasPlace = order.targetObject && order.order != OA_CreateVideo;
    OnlyInSaves::Add(keptOrder, {hasPlace ? order.targetObject->GetObject().Path() : post, numbers});
}

// Keeps how much the rest of a meal would still do for hunger and energy. The star gets that after loading.
void KeepMeal(const PlayerStateManager& star) {
    const auto* const meal = dynamic_cast<const PlayerUseFreezerState*>(star.currentState);
    if (meal && meal->isEating)
        OnlyInSaves::Add(keptMeal, {"",
                                    {std::llround(meal->totalHungerReward - meal->current),
                                     std::llround(meal->totalEnergyReward - meal->currentEnergy)}});
}

OrderQueue ReadOrder(const std::vector<std::int64_t>& numbers, PlayerStateManager& star, TObject* thing) {
    const auto kind = EOrderActions(numbers[At::Kind]);
    if (const auto* other = dynamic_cast<TPlayer*>(thing)) {
        OrderQueue order(kind, other->targetPlayer, thing, true, ETalkSubject(numbers[At::Subject]),
                         int(numbers[At::Adequation]));
        order.secondsTogether = float(numbers[At::Together]) / thousand;
        order.isPaid = numbers[At::IsPaid] == 1;
        if (kind == OA_AskCollaboration && other->targetPlayer) {
            other->targetPlayer->pendingCollaboratorSalary = float(numbers[At::Salary]) / thousand;
            other->targetPlayer->pendingCollaboratorDuration = float(numbers[At::Contract]);
        }
        return order;
    }
    OrderQueue order(kind, star, platform::Ref<TObject>(thing));
    order.id_vidstar_video = numbers[At::IdVideo];
    order.isActive = numbers[At::IsActive] == 1;
    order.waitsForEvent = numbers[At::IsActive] == afterEvent;
    order.friendData = DAOExcel::Friend_data->getByid(numbers[At::IdFriend]);
    order.foodToEat = DAOExcel::Food_data->getByid(numbers[At::IdFood]);
    order.eatsOwnFood = numbers[At::EatsOwnFood] == 1;
    order.store = StoreType(numbers[At::Shop] - 1);
    order.wantedInStore = numbers[At::Wanted];
    if (numbers[At::Improved] > 0) order.targetObjectExtra = ComputerAt(int(numbers[At::Improved]) - 1);
    if (const auto work = DAOExcel::Jobs_data->getByid(numbers[At::IdJob]))
        order.jobData =
            std::make_shared<OrderQueue::JobData>(work, float(numbers[At::Minutes]) / minutesOfDay);
    if (order.order == OA_Course)
        star.vidstar->futureCourse = Engine::Get()->courses->GetCourse(int(numbers[At::Course]));
    if (order.order == OA_CreateModaSet) order.modaStatedata.modaSet = star.vidstar->createModaSetInfo;
    if (const auto* computer = dynamic_cast<TComputer*>(thing); computer && order.order == OA_Repair)
        order.targetPosition = computer->trStartRepair->GetPosition();
    return order;
}

void KeepOrders(const PlayerStateManager& star) {
    for (const PlayerStateManager::Order& order : star.actionQueue)
        if (IsKept(star, *order)) KeepOrder(star, *order);
}

DAO::OfThisGame<std::vector<OnlyInSaves::Kept>> laidAside;

}  // namespace

void WaitingOrders::LayAside(const PlayerStateManager& star) {
    KeepOrders(star);
    *laidAside = OnlyInSaves::Take(keptOrder);
}
void WaitingOrders::NoteLaidAside() {
    for (const OnlyInSaves::Kept& order : *laidAside) OnlyInSaves::Add(keptOrder, order);
}
void WaitingOrders::ForgetVideo() {
    std::erase_if(*laidAside, [](const OnlyInSaves::Kept& order) {
        return EOrderActions(order.numbers[At::Kind]) == OA_CreateVideo;
    });
}

void WaitingOrders::Note(const PlayerStateManager& star) {
    KeepOrders(star);
    KeepMeal(star);
}
void WaitingOrders::NotePlace(const PlayerStateManager& star) {
    OnlyInSaves::Add(keptPlace, {"", Whereabouts::Of(star)});
}

void WaitingOrders::PutBack(PlayerStateManager& star) {
    for (const auto& [about, numbers] : OnlyInSaves::Take(keptPlace)) Whereabouts::PutBack(star, numbers);
}

void WaitingOrders::GiveAgain(PlayerStateManager& star) {
    NoteLaidAside();
    laidAside->clear();
    for (auto& [about, numbers] : OnlyInSaves::Take(keptOrder)) {
        numbers.resize(At::Count);
        const auto kind = EOrderActions(numbers[At::Kind]);
        // Earlier versions kept the order of a video that was thrown away at an event.
        if (kind == OA_CreateVideo && !VideoOrder::VideoOf(star)) continue;
        // The game was left while the result of the course was shown. Studying on would never end.
        if (kind == OA_Course &&
            Engine::Get()->courses->HasCourse(int(numbers[At::Course]), star.vidstar->GetID()))
            continue;
        if (kind == OA_Tweeting) {
            star.EnqueueAction(OrderQueue(OA_Tweeting, star, about, numbers[At::Motivation]));
            continue;
        }
        // The star may be in the next house by now, where only the end of a thing's path is the same.
        const std::size_t end =
            std::min({about.find("/Furniture/"), about.find("/Workshops/"), about.find("/Vidstar_")});
        const std::string place = end == about.npos ? about : about.substr(end);
        TObject* const thing = FindThing<TObject>(
            [&](const TObject& one) { return !place.empty() && one.GetObject().Path().ends_with(place); });
        if (thing || about.empty()) star.EnqueueAction(ReadOrder(numbers, star, thing));
    }
    for (const auto& [about, rest] : OnlyInSaves::Take(keptMeal)) {
        star.vidstar->Eat(float(rest.at(0)));
        star.vidstar->Sleep(float(rest.at(1)));
    }
}
