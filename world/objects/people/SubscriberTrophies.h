// The awards for 100 thousand, 1 million and 10 million subscribers.
#pragma once
class SubscriberTrophies {
public:
    static void DailyCheck();
    static bool isDayFreeOfEvents();
    static void SetCompletePendingPrized();  // won awards arrive today
};
