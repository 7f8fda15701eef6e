// A brand invites to its photo studio.
#pragma once
#include "simulation/stories/offers/EventOffer.h"

namespace DAO {
struct Moda_event_data;
struct Company;
}  // namespace DAO

class StoryEventModastudio : public EventOffer {
public:
    static void CheckCreateNewEvent(StoryEvent trigger, float currentDay);
    static bool NextEventModaStudio();  // an offer is due
    void CreateStory(const DAO::Story_data& storyType, float duration, VidstarController* forcedVidstar,
                     bool cheatMode) override;
    void LoadStory(DAO::Story& row) override;

    DAO::Link<const DAO::Moda_event_data> modaEventData;
    DAO::Link<DAO::Company> company;

private:
    static float nextStoryTime;  // day of the next offer; below 0: not planned
    static DAO::Link<const DAO::Story_data> storyType;
};
