#include "world/objects/VideoOrders.h"

#include "characters/machine/PlayerStateManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/video/makers/VideoMaker.h"
#include "world/objects/TObject.h"

void VideoOrders::Cancel(PlayerStateManager& character) {
    Engine::Get()->CancelCurrentWorkingVideo(character.vidstarID);
    for (const auto& order : character.actionQueue) {
        if (order->order != EOrderActions::OA_CreateVideo) continue;
        character.CancelCurrentAction(order->id);
        break;
    }
    if (character.currentOrder == EOrderActions::OA_CreateVideo) character.CancelCurrentAction(-1);
}

void VideoOrders::Begin(const std::shared_ptr<VideoMaker>& video) {
    Engine::Get()->videoMaker.push_back(video);
    video->NextStep();
}

void VideoOrders::SendTo(PlayerStateManager& character, TObject& place) {
    OrderQueue order(EOrderActions::OA_CreateVideo, character, platform::Ref<TObject>(place));
    order.playerIsActive = true;
    character.EnqueueAction(std::move(order));
}

void VideoOrders::StartAtOnce(PlayerStateManager& collaborator) {
    collaborator.CancelAllOrders();
    collaborator.ChangeState(EPlayerStates::PS_Idle);
    collaborator.currentOrderQueue =
        std::make_shared<OrderQueue>(EOrderActions::OA_CreateVideo, collaborator);
    collaborator.CreateVideo(false);
}
