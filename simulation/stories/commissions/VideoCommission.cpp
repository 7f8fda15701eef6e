#include "simulation/stories/commissions/VideoCommission.h"

#include "platform/core/Unbuilt.h"

void VideoCommission::CreateStory(const DAO::Story_data& storyType, float duration,
                                  VidstarController* forcedVidstar, bool cheatMode) {
    UNBUILT;
}
void VideoCommission::AcceptStory() {
    UNBUILT;
}
void VideoCommission::CancelStory() {
    UNBUILT;
}
bool VideoCommission::CheckCompleteStory(StoryEvent trigger, const Reference& reference) {
    return UNBUILT;
}
void VideoCommission::ShowFriendPopup(Answer callback) {
    UNBUILT;
}
std::string VideoCommission::GetBrief() const {
    return UNBUILT;
}
std::string VideoCommission::GetAgendaTitle() const {
    return UNBUILT;
}
void VideoCommission::RecalculateStoryDates_OnAccept() {
    UNBUILT;
}
void VideoCommission::Complete(DAO::Video& video) {
    UNBUILT;
}
