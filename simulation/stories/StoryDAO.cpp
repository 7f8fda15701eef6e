#include "simulation/stories/StoryDAO.h"

#include "platform/core/Unbuilt.h"

DAO::Link<DAO::Story> StoryDAO::GetStory(std::int64_t type) {
    return UNBUILT;
}
DAO::Link<DAO::Story> StoryDAO::GetLastStory(std::int64_t type) {
    return UNBUILT;
}
DAO::Link<DAO::Story> StoryDAO::GetLastEndingStory(std::int64_t type) {
    return UNBUILT;
}
StoryDAO::Stories StoryDAO::GetStorys(std::int64_t type) {
    return UNBUILT;
}
StoryDAO::Stories StoryDAO::GetAllStories() {
    return UNBUILT;
}
std::vector<const DAO::Story_data*> StoryDAO::GetStorydatas(EStoryType kind) {
    return UNBUILT;
}
DAO::Link<const DAO::Story_data> StoryDAO::GetStoryData(EStoryType kind) {
    return UNBUILT;
}
DAO::Link<DAO::Story> StoryDAO::GetAssignedStory(std::int64_t collaboratorId) {
    return UNBUILT;
}
void StoryDAO::RemoveAssignedStory(std::int64_t collaboratorId) {
    UNBUILT;
}
