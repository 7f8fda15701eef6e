#include "characters/states/social/EventMiniGameController.h"

#include "platform/core/Unbuilt.h"

void EventMiniGameController::SetupMinigame(MinigameType, int) {
    UNBUILT;
}
void EventMiniGameController::GenerateRandom() {
    UNBUILT;
}
void EventMiniGameController::InteractedWith(int) {
    UNBUILT;
}
void EventMiniGameController::AddProgress(int) {
    UNBUILT;
}
void EventMiniGameController::AddProgressOne() {
    UNBUILT;
}
bool EventMiniGameController::IsComplete() const {
    return UNBUILT;
}
std::string EventMiniGameController::GetMiniMisisonName() const {
    return UNBUILT;
}
void EventMiniGameController::DestroyController() {
    UNBUILT;
}
