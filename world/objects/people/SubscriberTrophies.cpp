#include "world/objects/people/SubscriberTrophies.h"

#include "platform/core/Unbuilt.h"

void SubscriberTrophies::DailyCheck() {
    UNBUILT;
}
bool SubscriberTrophies::isDayFreeOfEvents() {
    return UNBUILT;
}
void SubscriberTrophies::SetCompletePendingPrized() {
    UNBUILT;
}
