// The star's evening, at home or in town: how far it is, and what it is worth. `eventController` of Engine.
//     planned: the star dresses and leaves -> on, from its first minute -> over: only the way home is left
// If the game is left while the evening is on, it was left halfway, and begins again.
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
struct EveningPay;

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

    int score_relation = 0, score_promotion = 0;
    int score_desscode = 0;   // 0 to 100
    int expForDresscode = 0;  // what the event was worth at its start
    std::vector<std::int64_t> newFriends;
    std::vector<MessageData> comments;  // heard there

    // ---- From one state to the next.
    void Plan(DAO::Event& event);  // the star knows where it goes, with whom and for how long
    void CallOff();                // what is planned, but has not begun
    void SetEvent(DAO::Event& event, const DAO::Vidstar& player);  // the evening begins
    void End();
    void End(const EveningPay& pay);  // over and paid in one step, so that no save has only half of it
    void ComeHome();                  // a house is ready: sums up the event that the player comes from

    DAO::Link<DAO::Event> GetEvent() const { return event_; }  // the planned one, or where the star is
    bool HasPlans() const { return state_ == State::Planned || IsOn(); }
    bool IsOn() const { return state_ == State::On; }
    bool IsOver() const { return state_ == State::Over; }
    bool IsAtHome() const;  // the event, if there is one

    void Init();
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

private:
    enum class State { None, Planned, On, Over };

    void Forget();
    void BeginOuting(DAO::Event& event);
    void AddPoints(int& score, int points);

    State state_ = State::None;
    DAO::Link<DAO::Event> event_;
    Outing outing_;
};
