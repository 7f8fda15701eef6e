// A better known musician wants the player as opening act.
#pragma once
#include "simulation/stories/offers/HostedOffer.h"

namespace DAO {
struct Concert_data;
}  // namespace DAO

class StoryEventConcert : public HostedOffer {
public:
    static void CheckCreateNewEvent(StoryEvent trigger, float currentDay);
    void CreateStory(const DAO::Story_data& storyType, float duration, VidstarController* forcedVidstar,
                     bool cheatMode) override;
    void AcceptStory() override;
    static float DayIfAcceptedNow();
    std::string GetBrief() const override;
    std::string GetAgendaTitle() const override;

private:
    Words Invitation() const override;
    DAO::Link<DAO::Concert_data> Concert() const;
    std::int64_t HostId() const override;
    bool OnAttended() override;
};
