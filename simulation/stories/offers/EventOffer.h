// An invitation to an event. What all kinds have in common: how often one comes, how it is put to the player,
// the booking, and the look afterwards whether the player was there. StoryEventPresentation is one to copy.
#pragma once
#include <memory>
#include <string>
#include <string_view>

#include "simulation/stories/EStoryType.h"
#include "simulation/stories/EventDAO.h"
#include "simulation/stories/Story.h"

namespace DAO {
struct Network;
}
class PlannedDay;
enum class AgendaDAORowType : int;

class EventOffer : public Story {
public:
    void CancelStory() override;
    bool CheckCompleteStory(StoryEvent trigger, const Reference& reference) override;
    bool AwaitsThanks() const override;
    void LoadStory(DAO::Story& row) override;
    bool EndedWell() const override;
    std::string GetBrief() const override { return GetAgendaTitle(); }
    std::string GetAgendaTitle() const override;

    DAO::Link<DAO::Event> evt;  // once accepted

protected:
    // About once a month; in a network as often as it asks for, and `extra` times more (below 0: the usual
    // number).
    static bool IsDue(const PlannedDay& next, EStoryType kind, float extra = -1);
    static void Create(EStoryType kind);
    static DAO::Link<const DAO::Network> PlayersNetwork();

    // ---- Offering.
    struct Words {  // as the player reads them
        std::string title, text;
    };
    virtual Words Invitation() const = 0;
    void Ask() override;  // a yes opens the card that accepts it
    void PinToBoard(const DAO::Network& network);

    // ---- Accepting: the event with its kind's dress code, then its line in the agenda.
    void Book(EventDAO::EType type, float day, std::int64_t reference, bool isGame, std::int64_t company,
              std::string_view friends = "X_X_X");
    void Enter(AgendaDAORowType line, std::int64_t extra);

    // ---- Afterwards.
    virtual bool OnAttended() { return true; }  // whether that makes it a success
    virtual void OnMissed() {}
    void Thank(std::string title, std::string text);  // pays the experience, and counts for the network
    void Tell(std::string title, std::string text);

    DAO::Link<const DAO::Network> Network() const;   // that made the offer
    std::string KeyFor(std::string_view key) const;  // with "_network" behind it, if one did
    std::string DateOfEvent() const;
    virtual std::shared_ptr<platform::Picture> Sender() const;  // who invites
};
