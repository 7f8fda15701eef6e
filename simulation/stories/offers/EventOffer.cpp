#include "simulation/stories/offers/EventOffer.h"

#include "platform/core/Unbuilt.h"

void EventOffer::AcceptStory() {
    UNBUILT;
}
void EventOffer::CancelStory() {
    UNBUILT;
}
bool EventOffer::CheckCompleteStory(StoryEvent trigger, const Reference& reference) {
    return UNBUILT;
}
std::string EventOffer::GetBrief() const {
    return UNBUILT;
}
std::string EventOffer::GetAgendaTitle() const {
    return UNBUILT;
}
