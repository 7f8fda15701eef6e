// What the star is at gives way to an event or an exam. Long work goes on by itself afterwards. See
// PlayerStateManager.h.
#include "characters/content/video/VideoOrder.h"
#include "characters/machine/Appointments.h"
#include "characters/machine/PlayerStateManager.h"
#include "data/tables/Video.h"
#include "simulation/stories/EventController.h"

using enum EOrderActions;

// True for work that takes hours of the game while the player only waits. A video that the player makes is
// finished first, but while it is still being planned, it waits, too.
static bool TakesHours(const PlayerStateManager& star, const OrderQueue& order) {
    const auto video = order.order == OA_CreateVideo ? VideoOrder::VideoOf(star) : nullptr;
    if (video) return video->data->Automatic == 1 || video->status == VideoMaker::EState::Thinking;
    constexpr std::array kinds{OA_Course,        OA_CreateMusic, OA_CreateRecetaAuto,
                               OA_CreateModaSet, OA_Job,         OA_ResponseComents};
    return std::ranges::count(kinds, order.order) > 0;
}

void PlayerStateManager::GiveWayToEvent() {
    EndIfDone();
    for (const Order& order : std::vector(actionQueue)) {
        const EOrderActions kind = order->order;
        if (kind == OA_Rest || kind == OA_Study || kind == OA_ChatWithFriend) CancelCurrentAction(order->id);
        if (!VideoOrder::GoesOnByItself(*order) || !TakesHours(*this, *order)) continue;
        PauseCurrentAction(order->id);
        order->waitsForEvent = true;
    }
}

void PlayerStateManager::GoOnAfterEvent() {
    if (std::ranges::none_of(actionQueue, &OrderQueue::waitsForEvent)) return;
    if (Engine::Get()->eventController->HasPlans() || IsExpectedSomewhere(0)) return;
    for (const Order& order : std::vector(actionQueue))
        if (order->waitsForEvent) ResumAction(order);
}
