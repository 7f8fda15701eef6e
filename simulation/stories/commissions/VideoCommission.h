// Somebody pays for a video about one thing: a game, a song, a recipe or an outfit. What all four have in
// common.
#pragma once
#include "simulation/stories/Story.h"

namespace DAO {
struct Video;
}

class VideoCommission : public Story {
public:
    void CreateStory(const DAO::Story_data& storyType, float duration, VidstarController* forcedVidstar,
                     bool cheatMode) override;
    void AcceptStory() override;  // the thing is lent if the player doesn't have it
    void CancelStory() override;
    bool CheckCompleteStory(StoryEvent trigger, const Reference& reference) override;
    void ShowFriendPopup(Answer callback) override;
    std::string GetBrief() const override;
    std::string GetAgendaTitle() const override;

    void RecalculateStoryDates_OnAccept();  // the days count from now
    void Complete(DAO::Video& video);
    virtual float GetExternalRatio() const = 0;  // how much the thing's rating helps the video's likes

protected:
    float externalRatio = 0;
    bool alreadyOwned = false;  // then nothing is lent
};
