// A friend drops by and invites to the cinema or to the disco, right now.
#pragma once
#include "simulation/stories/offers/EventOffer.h"

namespace DAO {
struct Friend_data;
}  // namespace DAO

class StoryEventCinemaParty : public EventOffer {
public:
    static void CheckCreateNewEvent(StoryEvent trigger, float currentDay);
    static void NextEvent();  // plans the next one, or when to think about it again
    void CreateStory(const DAO::Story_data& storyType, float duration, VidstarController* forcedVidstar,
                     bool cheatMode) override;
    void ShowFriendPopup(Answer callback) override;
    void AcceptStory() override;
    void CancelStory() override;
    std::string GetBrief() const override;
    std::string GetAgendaTitle() const override;

private:
    bool OnAttended() override;
    bool IsCinema() const;

    DAO::Link<DAO::Friend_data> friend_;  // who asks; none once there is an answer
};
