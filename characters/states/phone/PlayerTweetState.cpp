#include "characters/states/phone/PlayerTweetState.h"

#include "platform/core/Unbuilt.h"

void PlayerTweetState::OnUpdate() {
    UNBUILT;
}
void PlayerTweetState::OnEnterState() {
    UNBUILT;
}
void PlayerTweetState::OnExitState() {
    UNBUILT;
}
void PlayerTweetState::publishtweet() {
    UNBUILT;
}
