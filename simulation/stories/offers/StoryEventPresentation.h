// A company invites to the launch of its new game.
#pragma once
#include "simulation/stories/offers/EventOffer.h"

namespace DAO {
// A forward declaration is enough here, because the header just names the type in a link; code
// that reads the game's fields must include its table header.
struct Gaming_game;
}  // namespace DAO

// An offer about a single game. It overrides how EventOffer creates, accepts, cancels and loads a
// story, and its own reactions to an attended or missed event.
class StoryEventPresentation : public EventOffer {
public:
    static void CheckCreateNewEvent(StoryEvent trigger, float currentDay);
    static bool NextEventPresentation();  // an offer is due
    void CreateStory(const DAO::Story_data& storyType, float duration, VidstarController* forcedVidstar,
                     bool cheatMode) override;
    void AcceptStory() override;
    void CancelStory() override;
    void LoadStory(DAO::Story& row) override;
    std::string GetBrief() const override;
    std::string GetAgendaTitle() const override;

    DAO::Link<DAO::Gaming_game> game;

private:
    Words Invitation() const override;
    void InventGame(const DAO::Story_data& storyType);
    bool OnAttended() override;
    void OnMissed() override;
    std::string Text(std::string_view key) const;
};
