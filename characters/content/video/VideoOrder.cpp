#include "characters/content/video/VideoOrder.h"

#include "simulation/engine/Game.h"

std::shared_ptr<VideoMaker> VideoOrder::VideoOf(const PlayerStateManager& character) {
    return character.vidstar ? Engine::Get()->GetCurrentWorkingVideo(character.vidstar->GetID()) : nullptr;
}

bool VideoOrder::IsFreeFor(PlayerStateManager& character, TObject& place) {
    const Game::Character first = place.NextUser();
    return !first || first == &character || !first->isCollaborator || !VideoOf(*first);
}

bool VideoOrder::Send(PlayerStateManager& character, EPlayerStates state, EPlayerActions action,
                      VidstarAction step) {
    character.currentOrderQueue->wantedState = state;
    character.currentAction = action;
    character.vidstar->setAction(VidstarAction::Idle);
    character.vidstar->nextAction = step;
    return true;
}

bool VideoOrder::SendBoth(PlayerStateManager& character, const VideoMaker& video, EPlayerStates state,
                          EPlayerActions action) {
    const Game::Character partner =
        video.collaborator ? Game::instance->GetPlayerInSceneWithId(video.collaborator->GetID()) : nullptr;
    if (!partner) return Cancel(character);
    OrderQueue& order = *character.currentOrderQueue;
    order.targetPlayer = character.targetPlayer = partner;
    order.playerIsActive = character.playerIsActive = true;
    return Send(character, state, action);
}

bool VideoOrder::Pause(PlayerStateManager& character) {
    character.PauseCurrentAction();
    return false;
}
bool VideoOrder::Wait(PlayerStateManager& character) {
    character.vidstar->setAction(VidstarAction::Idle);
    return Pause(character);
}
bool VideoOrder::Cancel(PlayerStateManager& character) {
    character.CancelCurrentAction();
    return false;
}
