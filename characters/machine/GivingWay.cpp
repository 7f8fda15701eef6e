// What the star is at gives way to an event or an exam. Long work goes on by itself afterwards. See
// PlayerStateManager.h.
#include "characters/content/video/VideoOrder.h"
#include "characters/machine/Appointments.h"
#include "characters/machine/OrderKinds.h"
#include "characters/machine/PlayerStateManager.h"
#include "data/tables/Video.h"
#include "simulation/stories/EventController.h"

using enum EOrderActions;

// True for long work. A video that the player makes is finished before the event, unless it is still being
// planned.
static bool WaitsForEvent(const PlayerStateManager& star, const OrderQueue& order) {
    if (OrderKind::Of(order.order).whenCalled != OrderKind::Waits) return false;
    if (order.order != OA_CreateVideo) return true;
    const auto video = VideoOrder::VideoOf(star);
    return video && (video->data->Automatic == 1 || video->status == VideoMaker::EState::Thinking);
}

void PlayerStateManager::GiveWayToEvent() {
    EndIfDone();
    for (const Order& order : std::vector(actionQueue)) {
        if (OrderKind::Of(order->order).whenCalled == OrderKind::Ends) CancelCurrentAction(order->id);
        if (!VideoOrder::GoesOnByItself(*order) || !WaitsForEvent(*this, *order)) continue;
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
