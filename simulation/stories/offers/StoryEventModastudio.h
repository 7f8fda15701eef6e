// A brand invites to its photo studio, and pays those who keep to the dress code.
#pragma once
#include "simulation/stories/offers/EventOffer.h"

namespace DAO {
struct Moda_event_data;
}  // namespace DAO

class StoryEventModastudio : public EventOffer {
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
    DAO::Link<const DAO::Moda_event_data> Occasion() const;
    bool OnAttended() override;
    void OnMissed() override;
    std::shared_ptr<platform::Picture> Sender() const override;
    std::string Text(std::string_view key) const;
    std::string Title() const;
};
