// An invitation to play at somebody else's home.
#pragma once
#include "simulation/channel/ChannelType.h"
#include "simulation/stories/commissions/OutsideInvitation.h"

class StoryMakeVideoOutside : public OutsideInvitation {
public:
    StoryMakeVideoOutside() : OutsideInvitation(traits) {}
    static void CheckCreateNewEvent(StoryEvent trigger, float currentDay) {
        OfferWhenDue(traits, trigger, currentDay);
    }

private:
    static constexpr Traits traits{EStoryType::MakeVideoOutside, ChannelType::Gaming,
                                   TalentTree::TalentType::Capitulos, "story_make_videogame_outside"};
};
