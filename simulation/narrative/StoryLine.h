// What the four story lines have in common: the first request and the first outing, two phones, a team, a
// network, number one. A line names its own words in a Script, and overrides IsDue and InitPaso for the steps
// that only it has, or tells differently.
//
// Nothing is ever waited for in memory alone. Whenever something happens, every open step is asked whether it
// is due, so a game that was left at any moment goes on where it stood.
//
// The bodies: StoryLine.cpp (steps, what happened, gates), StoryLineConditions.cpp (when a step is due),
// StoryLineSteps.cpp (what it does), StoryLineTalk.cpp (who says it).
#pragma once
#include <array>
#include <deque>
#include <functional>
#include <map>
#include <optional>
#include <set>
#include <span>
#include <string>
#include <vector>

#include "data/Link.h"
#include "data/tables/Event.h"
#include "platform/core/Ref.h"
#include "services/interface/PostTutorial.h"
#include "services/texts/LocaleManager.h"
#include "simulation/narrative/NarrativaDefinition.h"
#include "simulation/narrative/Paso.h"
#include "simulation/shops/TechnologyDAO.h"
#include "simulation/vidstar/VidstarController.h"

namespace DAO {
class Game_balance_narrativaDAO;
}  // namespace DAO

class StoryLine : public NarrativaDefinition {
public:
    int NumberOf(Paso paso) const override;
    std::vector<Paso> GetSteps() const override;
    bool IsVisualObjectiveActive(EObjetivo objective) const override;

    void OnProgress() override;
    void OnReported(Paso paso) override;
    void OnEventNotGoingEvent(bool payed) override;
    void OnFinEncargoEvent(bool success, std::int64_t idFriend) override;

    bool CanAccessEncargos() const override;
    bool CanAccessTrabajo() const override;
    bool CanAccessPresentations() const override;
    bool CanAccessFerias() const override { return IsDone(script_.outingOver); }
    bool CanAccessBlackBerry() const override { return IsDone(Paso::Casa2_EventoblackBerryFin); }
    bool CanDiscountBlackBerry() const override;
    bool CanAccessIPhone() const override { return IsDone(Paso::Casa4_PresentacionFin); }
    bool CanDiscountIPhone() const override;
    bool CanAccessSamsung() const override {
        return IsDone(Paso::Casa5_PresentacionFin) || IsDone(Paso::Casa6_Inicio);
    }
    bool CanAccessNewPC() const override { return IsDone(script_.opensNewPC); }
    bool CanAccessChangeHouse(int house) const override;
    bool CanAccessWhenTutorial() const override { return !IsBegun(Paso::Casa1_Encargo); }
    bool CanOrganizeModaCatwalk1() const override { return false; }
    bool CanOrganizeModaCatwalk2() const override { return false; }
    bool CanOrganizeModaCatwalk3() const override { return false; }

protected:
    using Key = std::string_view;  // of a text
    using Labels = LocaleManager::Labels;
    using Callback = std::function<void()>;
    using Phone = TechnologyDAO::EMobiles;
    using Event = DAO::Link<DAO::Event>;

    static constexpr float launchGift = 100;  // money, for coming to a phone's launch party

    struct Goal {  // is shown from the end of one step until another is due, even if nobody has told it yet
        EObjetivo objective;
        Paso from, until;
        std::optional<Paso> needs, unless;  // as well
    };
    struct Script {
        std::int64_t firstRequest, outingKind, outingCost;  // a Story_data, an Event_data, money
        Paso outing, outingOver;
        Paso opensPresentations, opensNewPC = Paso::Casa3_NuevoPC;
        std::array<Paso, 5> opensMove;  // by the house that is left
        std::vector<Goal> goals;        // beside those that all lines have
        Key requestTitle = "narrativa_encargo_1_title";
        std::vector<Key> request;  // who is speaking, and what is asked for
        Key requestOfOwn;          // takes the place of the second if the player has that
        Key requestGood = "narrativa_encargo_good_1", requestBad = "narrativa_encargo_bad_1";
        Key outingInvitation, outingGood, outingBad;
        Key outingPoor;                  // the player's own show, and a weak one
        std::optional<Paso> outingTool;  // bought already: "_ready" stands behind the invitation's key
        Key flatTitle = "narrativa_comp_piso_titulo", flat = "narrativa_comp_piso";
        Key launchTitle = "presentacion";
        std::vector<Key> firstLaunch = {"narrativa_present_blackberry"};
        Key application = "narrativa_candidate";
        Key grudge;    // of a friend who was left behind
        Key moonFare;  // is saved up
    };
    // Why a step is asked. The condition adds what it found out, for the step to go by.
    struct Cause {
        bool isReported = false;  // the very thing happened that the step stands for
        bool stayedHome = false;  // from an event, just now
        bool success = true;
        Event event;  // that is over
        bool WasThere() const;
    };
    struct Line {
        platform::Ref<VidstarController> speaker;  // none: the future self
        std::string title, text;
    };
    using Lines = std::vector<Line>;

    // `steps` are the members of the line's EPaso.
    StoryLine(Narrativa& parent, std::span<const platform::EnumMember> steps, Script script);
    static std::vector<Goal> UsualGoals(std::vector<Goal> own);  // of a line that keeps to the steps here

    virtual bool IsDue(Paso paso, Cause& cause) const;
    virtual void InitPaso(Paso paso, const Cause& cause);  // runs again after a load, until the step is done
    virtual std::string BookOuting() = 0;                  // gives the event's name
    virtual std::int64_t PayOfFirstRequest(std::int64_t worth) const { return 20; }
    // What the friend who was left behind takes away in the fourth house.
    struct Revenge {
        Labels names;   // for the friend's words about it
        Callback take;  // none: there is nothing to take
    };
    virtual Revenge PlanRevenge() const;
    // What a visitor says about a step that is done by then.
    virtual Lines WordsAfter(Paso) const { return {}; }

    // ---- Steps.
    bool IsDone(Paso paso) const;
    bool IsBegun(Paso paso) const;                // and not done
    bool Begin(Paso paso, bool wentWell = true);  // true the first time
    void Complete(Paso paso, bool wentWell = true);
    float DaysSince(Paso paso) const;

    // ---- What conditions ask.
    static const DAO::Game_balance_narrativaDAO& Balance();
    bool IsInHouse(int number) const;  // 1 to 6
    bool HasTeam() const;
    bool HasTeamMadeVideos() const;
    bool IsFriendGrump() const;
    bool IsOver(Event event, Cause& cause) const;  // attended, or given up
    bool IsOverOrLost(Event event, Paso booked, float patience,
                      Cause& cause) const;  // without one, days pass
    Event LastPast(std::int64_t kind, const std::function<bool(const DAO::Event&)>& suits = {}) const;

    // ---- Talk. Every text can name [name], [player_name] and [friend_name].
    Line Friend(Key title, Key text, Labels labels = {}) const;
    Lines Friend(Key title, const std::vector<Key>& texts, const Labels& labels = {}) const;
    Line FutureSelf(Key text, Labels labels = {}) const;
    Line Somebody(platform::Ref<VidstarController> speaker, std::string title, Key text,
                  Labels labels = {}) const;
    // After all that is still to be said. If nothing follows, the words are kept until the player has read
    // them.
    void Say(Lines lines, Callback then = {});
    static void KeepUntilRead(const Lines& lines);  // because no step says them again after loading
    void Visit(Lines lines, Callback then = {});    // the friend comes, says it when spoken to, and leaves
    void Visit(Callback spokenTo);                  // the same, until SayAndLeave
    void SayAndLeave(Lines lines, Callback then = {});
    void SayAndPointAtDoor(Lines lines);
    void Finish(Paso paso, Lines lines,
                PostTutorial lesson);  // says it, completes the step, begins the lesson
    // A visit about a step that is done before anybody speaks. Who isn't heard, because the player goes out,
    // moves or leaves the game, comes again, as long as the words fit.
    void CompleteAndVisit(Paso paso);
    void CompleteAndSay(Paso paso, bool wentWell = true);  // the visitor is here
    void CompleteUnheard(Paso paso, bool wentWell = true);
    Callback Heard(Paso paso);
    Callback Guarded(Callback call);  // does nothing once the scene is gone
    static std::int64_t FriendId();
    std::string NameOfRunnerUp() const;
    static Labels SubscribersToMove();

    const Script script_;

private:
    struct Speech {
        Line line;
        Callback then;
    };
    void CheckEmpezarPaso(Paso paso, Cause cause);
    void CheckAll(const Cause& cause);
    static bool CanTell();  // at home, with everything in its place
    static bool IsUnheard(Paso paso);
    bool DoWordsFit(Paso paso) const;
    void SendUnheardAgain();
    bool IsCandidateUnheard() const;
    bool IsGoalShown(std::optional<EObjetivo> objective) const;  // none: any
    void SayNext(bool goesOn);
    std::string Text(Key key, Labels labels) const;

    void TeachOutingLate();
    void OfferFirstRequest();
    void EndFirstRequest(bool success);
    void EndFirstLaunch(const Cause& cause);
    void AskToComeAlong();
    void InviteCandidate();  // for the team
    void ReplaceCandidate();
    void InviteToSecondLaunch();
    void EndSecondLaunch(const Cause& cause);
    void TakeRevenge();
    void TellPriceOfSecondPhone();  // unless the player has bought it

    std::map<Paso, int> numbers_;
    std::set<Paso> underWay_;  // being told in this scene
    std::deque<Speech> toSay_;
    bool isCandidateComing_ = false;  // or speaking
};
