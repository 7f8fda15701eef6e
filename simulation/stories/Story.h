// Something offered to the player that lasts for some days: a commission or an event. One row of the table
// Story.
#pragma once
#include <cstdint>
#include <functional>
#include <string>
#include <variant>

#include "data/Link.h"
#include "platform/core/Enum.h"
#include "platform/core/Event.h"
#include "platform/core/Ref.h"
#include "services/interface/EPopup.h"

namespace DAO {
struct Story;
struct Story_data;
struct Vidstar;
}  // namespace DAO
class PlayerStateManager;
class VideoMaker;
class VidstarController;

class Story : public platform::Object {
public:
    ENUM_IN_CLASS(StoryEvent, int, GameStart, HourlyUpdate, VideoEnd, EnterHouse, VideoPublish,
                  VideoHourlyUpdate, DailyUpdate)
    using Reference =
        std::variant<std::nullptr_t, const VideoMaker*, PlayerStateManager*>;  // what it happened to
    using Answer = std::function<void(bool accepted)>;
    static constexpr float MAX_WAIT_TO_FINISH_EVENT = 3.5f;  // days after which an event counts as missed

    DAO::Link<DAO::Story> data;
    bool active = false;  // accepted

    virtual void GenerateFirstTime(const DAO::Story_data& storyType,
                                   float duration);  // makes the row if there is none
    // Fills the row and makes the offer. A negative duration: that of the design row. `cheatMode`: a
    // developer asks.
    virtual void CreateStory(const DAO::Story_data& storyType, float duration,
                             VidstarController* forcedVidstar, bool cheatMode) = 0;
    void PutToPlayer();  // asks at home, and in the next scene again, until there is an answer
    virtual bool IsRightTimeToAsk() const;           // for who comes to the house with it
    virtual bool IsClosed() const { return false; }  // now, where it invites to
    void AskTomorrow(float patienceSpent);           // it is too late for it today; game days
    virtual void AcceptStory();
    virtual void CancelStory() = 0;            // the offer is over: unheard, refused or impossible
    virtual void Decline() { CancelStory(); }  // the player said no
    virtual bool CheckCompleteStory(StoryEvent trigger, const Reference& reference) = 0;  // true: over
    virtual bool IsValidVideo(const VideoMaker& video) const {
        return false;
    }  // whether it is what was asked for
    virtual bool AwaitsThanks() const { return false; }  // done, but the star isn't home yet
    virtual void LoadStory(DAO::Story& row);
    virtual std::string GetBrief() const = 0;
    virtual std::string GetAgendaTitle() const = 0;
    virtual void ShowFriendPopup(Answer callback);  // who brought it talks about it

    virtual void OnDropped() {}  // it is over, and the factory has let it go

    bool IsFinished() const { return _finished; }
    bool IsSuccess() const { return _success; }
    virtual bool EndedWell() const;                         // also one of an earlier day: the row says it
    virtual void AssignStory(std::int64_t collaboratorId);  // 0: the player makes the video again
    static float GetReward();                               // experience for a commission: 15 % of a level

    // 1 to `limit`, always the same for a story: which of several texts it uses.
    static int GetSimpleRandom(const DAO::Story* row, int limit);

protected:
    virtual void Ask() = 0;  // of the player, at home: the row says all that this needs
    void DeleteRow();
    // Whether this person works for the player or is the star's spouse. They never invite the star to a place
    // of their own.
    static bool IsAtHomeHere(std::int64_t vidstar);
    // Sends somebody to the house, who waits there for half a day and asks (ShowFriendPopup) when spoken to.
    void BringHome(DAO::Vidstar& bringer, Answer answered);
    void OpenBriefOrCancel(bool agreed);  // what follows the bringer's question

    bool _finished = false, _success = false;
    bool _houseFriendAlreadyTalked = false;  // who brought it talks about it once

private:
    platform::Subscription talk_;
    float patienceSpent_ = 0;  // on earlier days
};

// Opens the card on which the player accepts or declines an offer.
struct MissionBrief {
    static constexpr EPopup screen = EPopup::MissionBrief;
    platform::Ref<Story> story;
};
