// A friend drops by and invites to the cinema or to the disco, right now.
#pragma once
#include "simulation/stories/offers/EventOffer.h"

class StoryEventCinemaParty : public EventOffer {
public:
    static void CheckCreateNewEvent(StoryEvent trigger, float currentDay);
    static void NextEvent();  // plans the next one, or when to think about it again
    void CreateStory(const DAO::Story_data& storyType, float duration, VidstarController* forcedVidstar,
                     bool cheatMode) override;
    void ShowFriendPopup(Answer callback) override;
    bool IsRightTimeToAsk() const override;
    bool IsClosed() const override;
    void AcceptStory() override;
    void CancelStory() override;
    void Decline() override;
    std::string GetBrief() const override;
    std::string GetAgendaTitle() const override;

private:
    Words Invitation() const override;
    bool OnAttended() override;
    void Ask() override;
    bool IsCinema() const;
    std::int64_t CountBefore() const;
};
