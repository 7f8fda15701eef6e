// Another channel invites the player to make a video away from home. What both kinds have in common.
#pragma once
#include "simulation/stories/Story.h"

class OutsideInvitation : public Story {
public:
    void CreateStory(const DAO::Story_data& storyType, float duration, VidstarController* forcedVidstar,
                     bool cheatMode) override;
    void AcceptStory() override;
    void CancelStory() override;
    bool CheckCompleteStory(StoryEvent trigger, const Reference& reference) override;
    void LoadStory(DAO::Story& row) override;
    std::string GetBrief() const override;
    std::string GetAgendaTitle() const override;
};
