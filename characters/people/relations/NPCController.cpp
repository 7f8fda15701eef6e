#include "characters/people/relations/NPCController.h"

#include "platform/core/Unbuilt.h"

void NPCController::Init() {
    UNBUILT;
}
void NPCController::DailyUpdate() {
    UNBUILT;
}
void NPCController::HourlyUpdate() {
    UNBUILT;
}
std::unique_ptr<NPCActionPack> NPCController::GetRandomFriendData() const {
    return UNBUILT;
}
bool NPCController::WillAcceptAction(EFriendActions, std::int64_t) {
    return UNBUILT;
}
void NPCController::PerformAction(PlayerStateManager*, PlayerStateManager*, EFriendActions, TObject*,
                                  DAO::Friend_data*, ETalkSubject, int) {
    UNBUILT;
}
