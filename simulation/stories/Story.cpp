#include "simulation/stories/Story.h"

#include "platform/core/Unbuilt.h"

void Story::GenerateFirstTime(const DAO::Story_data& storyType, float duration) {
    UNBUILT;
}
void Story::AcceptStory() {
    UNBUILT;
}
void Story::LoadStory(DAO::Story& row) {
    UNBUILT;
}
void Story::ShowFriendPopup(Answer callback) {
    UNBUILT;
}
void Story::AssignStory(std::int64_t collaboratorId) {
    UNBUILT;
}
float Story::GetReward() {
    return UNBUILT;
}
int Story::GetSimpleRandom(const DAO::Story* row, int limit) {
    return UNBUILT;
}
