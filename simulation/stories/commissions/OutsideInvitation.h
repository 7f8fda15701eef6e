// Another channel invites the player to make a video away from home. It is paid when the player comes back.
#pragma once
#include <string_view>

#include "simulation/stories/EStoryType.h"
#include "simulation/stories/Story.h"
#include "simulation/vidstar/TalentTree.h"

enum class ChannelType : int;

class OutsideInvitation : public Story {
public:
    void CreateStory(const DAO::Story_data& storyType, float duration, VidstarController* forcedVidstar,
                     bool cheatMode) override;
    void AcceptStory() override;
    void CancelStory() override { DeleteRow(); }
    bool CheckCompleteStory(StoryEvent trigger, const Reference& reference) override;
    std::string GetBrief() const override;
    std::string GetAgendaTitle() const override;

    static void OnFilmed();  // away from home, the time is up

protected:
    struct Traits {
        EStoryType kind;
        ChannelType channel;
        TalentTree::TalentType talent;  // that gets one invited
        std::string_view key;           // of the invitation; others have "_title" and "_complete" behind it
    };
    explicit OutsideInvitation(const Traits& traits) : traits_(traits) {}
    static void OfferWhenDue(const Traits& traits, StoryEvent trigger, float currentDay);

private:
    void Ask() override;
    void SendPlayer(bool isReminder);
    std::int64_t ShareSubscribers() const;

    const Traits& traits_;
};
