// Somebody pays for a video about one thing: a game, a song, a recipe or an outfit. A friend comes to the
// house to ask, or the channel's network pins it to the board. What differs by the thing stands in the kinds.
#pragma once
#include "services/texts/LocaleManager.h"
#include "simulation/stories/EStoryType.h"
#include "simulation/stories/Story.h"
#include "simulation/video/VideoType.h"
#include "simulation/vidstar/TalentTree.h"

namespace DAO {
struct Network;
struct Video;
}  // namespace DAO
enum class ChannelType : int;

class VideoCommission : public Story {
public:
    void CreateStory(const DAO::Story_data& storyType, float duration, VidstarController* forcedVidstar,
                     bool cheatMode) override;
    void AcceptStory() override;  // the thing is lent if the player doesn't have it
    void CancelStory() override { DeleteRow(); }
    void Decline() override;
    bool CheckCompleteStory(StoryEvent trigger, const Reference& reference) override;
    bool AwaitsThanks() const override;
    void LoadStory(DAO::Story& row) override;
    void ShowFriendPopup(Answer callback) override;
    void OnDropped() override { TakeBack(); }
    std::string GetBrief() const override;
    std::string GetAgendaTitle() const override;

    static float DaysGiven(const DAO::Story& offer);         // that the player has after accepting it now
    void AssignStory(std::int64_t collaboratorId) override;  // a network then asks for other views
    void RecalculateStoryDates_OnAccept();                   // the days count from now
    void Complete(DAO::Video& video);
    void DropWaitingVideo() const;            // the teammate's, if something that it needs is missing
    const VideoMaker* FindPublished() const;  // the video for it that is on its way online, or there
    bool IsToPublish() const;                 // a video for it is finished, and waits for the player
    std::int64_t ViewsNeededBy(const DAO::Video& video) const;        // by the player's, or by a teammate's
    virtual bool IsOwned() const = 0;                                 // else it is lent
    virtual bool Allows(std::int64_t id) const;                       // that instrument, tool or backdrop
    virtual std::string HowToGetWhatIsMissing() const { return {}; }  // of instruments and tools
    virtual float GetExternalRatio() const = 0;  // how much the thing's rating helps the video's likes
    LocaleManager::Labels GetLabels() const;     // all that its texts can name

protected:
    // What sets a kind apart without needing code. The last four are parts of text keys.
    struct Traits {
        EStoryType kind;
        ChannelType channel;
        std::int64_t leastViews;    // that a network asks of a channel without videos
        int networkVariants;        // of thanks and complaints
        std::string_view stem;      // "story_gameplay"
        std::string_view offer;     // "gaming"
        std::string_view delivery;  // "game": in the agenda
        std::string_view parcel;    // "game": in the note that it is on its way
    };
    using Talent = TalentTree::TalentType;

    explicit VideoCommission(const Traits& traits) : traits_(traits) {}
    static void OfferWhenDue(const Traits& traits, StoryEvent trigger, float currentDay);
    static bool HasTalent(Talent talent);
    VideoType DrawVideoType(const DAO::Story_data& design, bool isThingNew = false) const;
    static bool IsNew(float launchDate);

    // Fills Param1 to Param3 and Money; false if there is nothing to ask for.
    virtual bool ChooseSubject(const DAO::Story_data& design, bool forNetwork) = 0;
    virtual bool FindSubject() = 0;            // that the row names; false if it is gone
    virtual std::int64_t Company() const = 0;  // whose product it is; 0 for nobody's
    virtual void Lend(float arrival) = 0;
    virtual void TakeBack() = 0;
    virtual LocaleManager::Labels SubjectLabels() const = 0;
    virtual std::string OfferKey(bool isOwned) const = 0;  // of a friend's question
    virtual std::string_view FriendTitleKey() const { return "narrativa_encargo_1_title"; }

private:
    void Ask() override;  // a friend comes to the house
    static float Deadline(const DAO::Story& row, float duration, bool forNetwork);  // if asked now
    void PinToBoard(const DAO::Network& network, bool isNew);
    void LendWithNotice();
    void Fail();
    void TellOutcome(bool wasDelivered) const;
    void TellShortfall(const DAO::Video& video) const;
    std::int64_t ViewsToAskOf(std::int64_t maker) const;
    DAO::Link<const DAO::Network> GetNetwork() const;
    std::string Text(std::string_view key) const { return LocaleManager::getLiteral(key, GetLabels()); }

    const Traits& traits_;
};
