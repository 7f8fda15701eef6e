#include "simulation/stories/EventController.h"

#include "platform/core/Unbuilt.h"

void EventController::Init() {
    UNBUILT;
}
void EventController::SetEvent(DAO::Event& event, const DAO::Vidstar& player) {
    UNBUILT;
}
int EventController::GetTotalExpGained() const {
    return UNBUILT;
}
void EventController::AddDresscodeScore() {
    UNBUILT;
}
void EventController::AddRelationAction(EFriendActions action) {
    UNBUILT;
}
void EventController::AddPromotionScore(ETalkSubject subject) {
    UNBUILT;
}
void EventController::AddComment(std::string_view text, std::int64_t vidstarId) {
    UNBUILT;
}
void EventController::AddNewFriend(std::int64_t vidstarId) {
    UNBUILT;
}
