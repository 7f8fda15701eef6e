// A restaurant invites the player as guest chef.
#pragma once
#include "simulation/stories/offers/EventOffer.h"

namespace DAO {
struct Cocina_desafio_data;
}  // namespace DAO

class StoryEventDesafioCocina : public EventOffer {
public:
    static void CheckCreateNewEvent(StoryEvent trigger, float currentDay);
    static bool NextEventDesafio();  // an offer is due
    void CreateStory(const DAO::Story_data& storyType, float duration, VidstarController* forcedVidstar,
                     bool cheatMode) override;
    void LoadStory(DAO::Story& row) override;

    DAO::Link<DAO::Cocina_desafio_data> desafioData;
    int maxRankingMid = 10, maxRankingSmall = 25;  // from which place on which restaurant

private:
    static float nextStoryTime;  // day of the next offer; below 0: not planned
    static DAO::Link<const DAO::Story_data> storyType;
};
