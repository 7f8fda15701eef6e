// Looks after the event that the player is at and what it is worth. `eventController` of Engine.
#pragma once
#include <cstdint>
#include <map>
#include <string>
#include <string_view>
#include <vector>

#include "data/Link.h"

namespace DAO {
struct Event;
struct Event_data;
struct Vidstar;
}  // namespace DAO
enum class EFriendActions : int;
enum class ETalkSubject : int;

class EventController {
public:
    struct MessageData {
        std::string text;
        int vidstar_id;
    };
    // Somebody with whom the player spent time at an event.
    struct Company {
        std::int64_t vidstar;
        bool isNew = false, hasCloserRelation = false;
        int closer = 0;  // percent of the way to the next relation
    };
    // All that an event brought. Unlike the scores it goes on from scene to scene, until one is home.
    struct Outing {
        DAO::Link<DAO::Event> event;
        std::vector<MessageData> comments;
        std::vector<std::int64_t> newFriends, along;  // whom the player met, and who came along
        struct Bond {
            std::int64_t relation;  // an EFriendRelation
            float percent;          // of the way to the next one
        };
        std::map<std::int64_t, Bond> before;  // what everybody was to the player when it began
        int experience = 0;
        int paidBefore = 0;  // of it: the game was closed there, and nothing is paid twice
        bool isDressCodePaid = false;
        bool hasTalked = false;  // or danced, or kissed
    };
    static constexpr int SCORE_RELATION_ASKDATE = 2, SCORE_RELATION_TALK = 1, SCORE_RELATION_DANCE = 1,
                         SCORE_RELATION_FLIRT = 3, SCORE_RELATION_KISS = 4, SCORE_RELATION_GIFT = 3,
                         SCORE_RELATION_ASKRELATION = 3, SCORE_RELATION_ASKENGAGE = 4,
                         SCORE_RELATION_POSTPHOTO = 3, SCORE_RELATION_SUPERKISS = 5;
    static constexpr int SCORE_PROMOTION_TALKGAME = 1, SCORE_PROMOTION_TALKPLAT = 2,
                         SCORE_PROMOTION_TALKCHANNEL = 5;

    DAO::Link<DAO::Event> currentEvent;
    DAO::Link<const DAO::Event_data> currentEventData;
    int score_relation = 0, score_promotion = 0;
    int score_desscode = 0;   // 0 to 100
    int expForDresscode = 0;  // what the event was worth at its start
    std::vector<std::int64_t> newFriends;
    std::vector<MessageData> comments;  // heard there

    static void PrepareFor(DAO::Event& event);  // the star knows where it goes, with whom and for how long
    void Init();
    void SetEvent(DAO::Event& event, const DAO::Vidstar& player);  // begins
    DAO::Link<DAO::Event> GetEvent() const { return currentEvent; }
    int GetTotalExpGained() const;
    void AddDresscodeScore();
    void AddRelationAction(EFriendActions action);
    void AddPromotionScore(ETalkSubject subject);
    void Pay(int experience);  // at once; the summary tells it
    void AddComment(std::string_view text, std::int64_t vidstarId);
    const std::vector<MessageData>& GetComments() const { return comments; }
    void AddNewFriend(std::int64_t vidstarId);
    const std::vector<std::int64_t>& GetNewFriends() const { return newFriends; }

    const Outing& GetOuting() const { return outing_; }
    std::vector<Company> GetCompany() const;  // of that event: those who came closest first
    // The save knows where the player is. Whoever closes the game there has left halfway when it is loaded:
    // the calendar sends the player there again, as soon as that can be.
    DAO::Link<DAO::Event> LeftHalfway() const;  // none while the player is at an event
    bool HasBegun(const DAO::Event& event) const;
    bool WasThere(const DAO::Event& event) const;  // not yet while it goes on, or will begin again
    void GiveUp(const DAO::Event& event);          // the player has had enough of it
    void GoOut();                                  // the event is outside
    void Host(bool isOn);                          // it is at home
    void EveningIsOver();                          // what it brought is counted; the player only has to leave
    void ComeHome();  // a house is ready: sums up the event that the player comes from

private:
    void BeginOuting(DAO::Event& event);
    void AddPoints(int& score, int points);

    Outing outing_;
    bool isOut_ = false;
};
