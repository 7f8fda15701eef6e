// An invitation to an event. What all kinds have in common.
#pragma once
#include "platform/core/Enum.h"
#include "simulation/stories/Story.h"

namespace DAO {
struct Event;
}

class EventOffer : public Story {
public:
    ENUM_IN_CLASS(EFields, int, min_stars, max_stars, max_bad, interval_div)

    void AcceptStory() override;  // books the event
    void CancelStory() override;
    bool CheckCompleteStory(StoryEvent trigger, const Reference& reference) override;
    std::string GetBrief() const override;
    std::string GetAgendaTitle() const override;

    DAO::Link<DAO::Event> evt;  // once accepted
};
