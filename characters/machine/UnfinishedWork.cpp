// Keeps unfinished work in the queue of the player's Vidstar until it is finished or given up, even if its
// order was lost through a lesson, an evening out, mom or leaving the game. See PlayerStateManager.h.
#include "characters/machine/PlayerStateManager.h"
#include "data/tables/Video.h"
#include "services/interface/Tutorial.h"
#include "services/interface/Ui.h"
#include "services/startup/Loader.h"
#include "simulation/engine/Engine.h"
#include "simulation/shops/cooking/RecipeToTaste.h"
#include "simulation/shops/fashion/ModaSetCreatorDAO.h"
#include "simulation/shops/music/Composing.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/vidstar/VidstarController.h"

using namespace platform;
using enum EOrderActions;

static bool IsUnfinished(const Engine::Video& video) {
    return video && video->data && !VideoMaker::CanCreateNewVideo(video->status);
}

// True for a video that is being recorded or cut, and isn't made automatically. Before the recording, this
// isn't known yet, so the video doesn't count.
static bool IsRecordedForPlayer(const Engine::Video& video) {
    using enum VideoMaker::EState;
    return video && video->data && !video->data->Automatic &&
           (video->status == Recording || video->status == Editing);
}

// Adds unfinished work as paused orders, which the player can resume. In the main tutorial, these orders
// begin by themselves. After loading, a video may go on by itself, too: see WaitingOrders.cpp.
void PlayerStateManager::OfferUnfinishedWork() {
    const Ref<Engine> engine = Engine::Get();
    if (!engine || !vidstar || vidstar != engine->vidstar.get() || !Loader::IsInHouse() ||
        !Ui::canResumeTime())
        return;
    const bool isTaught = Tutorial::IsMainRunning();
    if (Tutorial::IsRunning() && !isTaught) return;  // a lesson needs the Vidstar for itself
    const auto offer = [&](EOrderActions kind, std::int64_t maker = 0) {
        if (IsOrderEnqueued(kind)) return;
        OrderQueue order(kind, *this, maker);
        order.isActive = isTaught;
        // The star sews on at an outfit, unless a lesson asks for its design again.
        if (kind == OA_CreateModaSet && !isTaught) order.modaStatedata.modaSet = vidstar->createModaSetInfo;
        if (!WhyNotTake(order)) EnqueueAction(std::move(order));
    };
    if (IsUnfinished(engine->GetMyVidstarWorkingVideo())) offer(OA_CreateVideo);
    for (const Engine::Video& video : engine->videoMaker)
        if (IsRecordedForPlayer(video) && video->data->Id_vidstar != vidstar->GetID())
            offer(OA_WaitVideo, video->data->Id_vidstar);
    for (const EOrderActions kind : {OA_CreateMusic, OA_CreateRecetaAuto, OA_CreateModaSet})
        if (IsInventing(kind)) offer(kind);
}

bool PlayerStateManager::IsInventing(EOrderActions kind) const {
    return (kind == OA_CreateMusic && Composing::IsThinking()) ||
           (kind == OA_CreateRecetaAuto && vidstar->isDiscoveringReceta) ||
           (kind == OA_CreateModaSet && vidstar->isDiscoveringModaSet);
}

// Cancels an order, and drops the song, recipe or outfit that it was for.
void PlayerStateManager::GiveUpAction(int id) {
    const Order order = FindOrder(id);
    CancelCurrentAction(id);
    if (!order || !vidstar) return;
    if (order->order == OA_CreateMusic) {
        Composing::DropIdea();
        vidstar->SetCreateCompositionRemainingTime(0);
    }
    if (order->order == OA_CreateRecetaAuto) {
        RecipeToTaste::Clear();
        vidstar->isDiscoveringReceta = false;
        vidstar->SetCreateRecipeRemainingTime(0);
    }
    if (order->order == OA_CreateModaSet) ModaSetCreatorDAO::DropModaSet(*vidstar);
}
