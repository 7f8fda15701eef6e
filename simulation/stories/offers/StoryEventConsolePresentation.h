// A maker of consoles invites to the launch of the next one, a week before.
#pragma once
#include "simulation/stories/offers/EventOffer.h"

namespace DAO {
struct Gaming_platform;
}  // namespace DAO

class StoryEventConsolePresentation : public EventOffer {
public:
    static void CheckCreateNewEvent(StoryEvent trigger, float currentDay);
    static void NextEventPresentation();  // plans the next one, if a console is still to come
    void CreateStory(const DAO::Story_data& storyType, float duration, VidstarController* forcedVidstar,
                     bool cheatMode) override;
    void AcceptStory() override;
    void CancelStory() override;
    void LoadStory(DAO::Story& row) override;
    std::string GetBrief() const override;
    std::string GetAgendaTitle() const override;

    DAO::Link<const DAO::Gaming_platform> platform;

private:
    Words Invitation() const override;
    bool OnAttended() override;
    void OnMissed() override;
    std::string Text(std::string_view key) const;
};
