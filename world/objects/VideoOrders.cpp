#include "world/objects/VideoOrders.h"

#include "characters/machine/PlayerStateManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/video/makers/VideoMaker.h"
#include "world/objects/TObject.h"

void VideoOrders::Cancel(PlayerStateManager& maker) {
    Engine::Get()->CancelCurrentWorkingVideo(maker.vidstarID);
    for (const auto& order : maker.actionQueue) {
        if (order->order != EOrderActions::OA_CreateVideo) continue;
        maker.CancelCurrentAction(order->id);
        break;
    }
    if (maker.currentOrder == EOrderActions::OA_CreateVideo) maker.CancelCurrentAction(-1);
}

void VideoOrders::Record(PlayerStateManager& maker, const std::shared_ptr<VideoMaker>& video,
                         TObject& place) {
    Engine::Get()->videoMaker.push_back(video);
    video->NextStep();
    if (maker.isCollaborator) {
        maker.CancelAllOrders();
        maker.ChangeState(EPlayerStates::PS_Idle);
        maker.currentOrderQueue = std::make_shared<OrderQueue>(EOrderActions::OA_CreateVideo, maker);
        maker.CreateVideo(0);
        return;
    }
    OrderQueue order(EOrderActions::OA_CreateVideo, maker, platform::Ref<TObject>(place));
    order.playerIsActive = true;
    maker.EnqueueAction(std::move(order));
}
