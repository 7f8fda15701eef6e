// An invitation to cook in somebody else's kitchen.
#pragma once
#include "simulation/channel/ChannelType.h"
#include "simulation/stories/commissions/OutsideInvitation.h"

class StoryMakeVideoCocinaOutside : public OutsideInvitation {
public:
    StoryMakeVideoCocinaOutside() : OutsideInvitation(traits) {}
    static void CheckCreateNewEvent(StoryEvent trigger, float currentDay) {
        OfferWhenDue(traits, trigger, currentDay);
    }

private:
    static constexpr Traits traits{EStoryType::MakeVideoCocinaOutside, ChannelType::Cocina,
                                   TalentTree::TalentType::CocinandoCon, "story_make_cocina_outside"};
};
