#include "world/objects/work/VideoWithTool.h"

#include <algorithm>

#include "characters/machine/PlayerStateManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/engine/Game.h"
#include "simulation/video/makers/VideoMaker.h"
#include "simulation/vidstar/VidstarController.h"
#include "world/objects/HouseRules.h"

void VideoWithTool::DropVideoInWork() {
    const Character maker = Game::instance->GetSelectedPlayerStateManager();
    if (!maker) return;
    Engine::Get()->CancelCurrentWorkingVideo(maker->vidstarID);
    const auto isVideo = [](const auto& order) { return order->order == EOrderActions::OA_CreateVideo; };
    const auto waiting = std::ranges::find_if(maker->actionQueue, isVideo);
    if (waiting != maker->actionQueue.end()) maker->CancelCurrentAction((*waiting)->id);
    if (maker->currentOrder == EOrderActions::OA_CreateVideo) maker->CancelCurrentAction(-1);
}

void VideoWithTool::Record(std::shared_ptr<VideoMaker> video, TObject& tool) {
    const auto engine = Engine::Get();
    engine->videoMaker.push_back(video);
    video->NextStep();
    const Character maker = Game::instance->GetSelectedPlayerStateManager();
    if (maker && maker->vidstarID != 0 && maker->vidstarID != engine->vidstar->GetID()) {  // a collaborator
        maker->CancelAllOrders();
        maker->ChangeState(EPlayerStates::PS_Idle);
        maker->currentOrderQueue = std::make_shared<OrderQueue>(EOrderActions::OA_CreateVideo, maker);
        maker->CreateVideo(0);
        return;
    }
    PlayerStateManager& player = HouseRules::GetPlayer();
    OrderQueue order(EOrderActions::OA_CreateVideo, player, platform::Ref<TObject>(tool));
    order.playerIsActive = true;
    player.EnqueueAction(std::move(order));
}
