// A maker of consoles invites to the presentation of the next one.
#pragma once
#include "simulation/stories/offers/EventOffer.h"

namespace DAO {
struct Gaming_platform;
}  // namespace DAO

class StoryEventConsolePresentation : public EventOffer {
public:
    static void CheckCreateNewEvent(StoryEvent trigger, float currentDay);
    static DAO::Link<const DAO::Story_data>
    NextEventPresentation();  // plans the next one; none if there is none
    void CreateStory(const DAO::Story_data& storyType, float duration, VidstarController* forcedVidstar,
                     bool cheatMode) override;
    void LoadStory(DAO::Story& row) override;

    DAO::Link<const DAO::Gaming_platform> platform;

private:
    static DAO::Link<const DAO::Story_data> nextStory;
    static float dayNextstory;
};
