#include "simulation/stories/commissions/OutsideInvitation.h"

#include "platform/core/Unbuilt.h"

void OutsideInvitation::CreateStory(const DAO::Story_data& storyType, float duration,
                                    VidstarController* forcedVidstar, bool cheatMode) {
    UNBUILT;
}
void OutsideInvitation::AcceptStory() {
    UNBUILT;
}
void OutsideInvitation::CancelStory() {
    UNBUILT;
}
bool OutsideInvitation::CheckCompleteStory(StoryEvent trigger, const Reference& reference) {
    return UNBUILT;
}
void OutsideInvitation::LoadStory(DAO::Story& row) {
    UNBUILT;
}
std::string OutsideInvitation::GetBrief() const {
    return UNBUILT;
}
std::string OutsideInvitation::GetAgendaTitle() const {
    return UNBUILT;
}
