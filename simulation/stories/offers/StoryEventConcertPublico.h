// A record label invites to the concert at which its new song is played.
#pragma once
#include "simulation/stories/offers/HostedOffer.h"

namespace DAO {
struct Music_song;
}  // namespace DAO

class StoryEventConcertPublico : public HostedOffer {
public:
    static void CheckCreateNewEvent(StoryEvent trigger, float currentDay);
    void CreateStory(const DAO::Story_data& storyType, float duration, VidstarController* forcedVidstar,
                     bool cheatMode) override;
    void AcceptStory() override;
    void CancelStory() override;
    std::string GetBrief() const override;
    std::string GetAgendaTitle() const override;

private:
    Words Invitation() const override;
    DAO::Link<DAO::Music_song> Song() const;
    std::int64_t HostId() const override;
    std::string Subject() const override;
    bool OnAttended() override { return Song() && ThankFor("story_concert_publico"); }
    void OnMissed() override;
    bool OffendLabel() const;  // true if that has cost a level, which the label says itself
};
