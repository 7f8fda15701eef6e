// A record label invites to play a song of its own in public.
#pragma once
#include "simulation/stories/EventDAO.h"
#include "simulation/stories/offers/EventOffer.h"

namespace DAO {
struct Concert_data;
struct Music_song;
}  // namespace DAO

class StoryEventConcertPublico : public EventOffer {
public:
    static void CheckCreateNewEvent(StoryEvent trigger, float currentDay);
    static bool NextEventConcertPublico();  // an offer is due
    void CreateStory(const DAO::Story_data& storyType, float duration, VidstarController* forcedVidstar,
                     bool cheatMode) override;
    void LoadStory(DAO::Story& row) override;

    DAO::Link<DAO::Concert_data> concert;
    DAO::Link<DAO::Music_song> song;
    int maxRankingSmall = 25;
    EventDAO::EType tipoConcierto{};

private:
    static float nextStoryTime;  // day of the next offer; below 0: not planned
    static DAO::Link<const DAO::Story_data> storyType;
};
