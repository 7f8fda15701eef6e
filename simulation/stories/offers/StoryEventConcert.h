// A better known musician wants the player as opening act.
#pragma once
#include "simulation/stories/offers/EventOffer.h"

namespace DAO {
struct Concert_data;
}  // namespace DAO

class StoryEventConcert : public EventOffer {
public:
    static void CheckCreateNewEvent(StoryEvent trigger, float currentDay);
    static bool NextEventConcert();  // an offer is due
    void CreateStory(const DAO::Story_data& storyType, float duration, VidstarController* forcedVidstar,
                     bool cheatMode) override;
    void LoadStory(DAO::Story& row) override;

    DAO::Link<DAO::Concert_data> concert;
    int maxRankingMid = 10, maxRankingSmall = 25;  // from which place on which hall

private:
    static float nextStoryTime;  // day of the next offer; below 0: not planned
    static DAO::Link<const DAO::Story_data> storyType;
};
