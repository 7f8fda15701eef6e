// A company invites to the presentation of its new game.
#pragma once
#include <map>
#include <string_view>

#include "simulation/stories/offers/EventOffer.h"

namespace DAO {
struct Gaming_game;
}  // namespace DAO

class StoryEventPresentation : public EventOffer {
public:
    static void CheckCreateNewEvent(StoryEvent trigger, float currentDay);
    static bool NextEventPresentation();  // an offer is due
    void CreateStory(const DAO::Story_data& storyType, float duration, VidstarController* forcedVidstar,
                     bool cheatMode) override;
    void LoadStory(DAO::Story& row) override;
    void ParseAdditionalData(std::string_view text);  // "min_stars:1;max_stars:3"

    DAO::Link<DAO::Gaming_game> game;
    std::map<EFields, int> additionalData;  // bounds of the rating of the game

private:
    static float nextStoryTime;  // day of the next offer; below 0: not planned
    static DAO::Link<const DAO::Story_data> storyType;
};
