// A place for an event that was booked: guests by profession and dress code, and a company's person.
// A kind of place fills its scene after the set-up here; Discoteca.cpp is a short one to copy.
#pragma once
#include <cstdint>
#include <optional>
#include <string>
#include <vector>

#include "data/Link.h"
#include "world/SceneRefs.h"
#include "world/places/Place.h"

namespace DAO {
struct Event;
struct Event_data;
struct Vidstar;
}  // namespace DAO
class PlayerSpawn;
struct EveningPay;

class PlaceEvent : public Place {
public:
    using Guest = DAO::Link<DAO::Vidstar>;
    using Spawn = platform::Ref<PlayerSpawn>;

    platform::Routine cSetup() override;
    platform::Routine cEnd() override;
    void Update() override;
    void OnDisable() override { AskedToGoToYatch = false; }  // however the player leaves
    bool RunsOut() const override;
    std::optional<float> SecondsPerDay() const override = 0;  // as at home, five hours are over in twelve

    // The next guest, so that the share of professionals comes out right; none if there is nobody left.
    Guest GetRandomVidstar(int& professionals, int& noProfessionals, int maxProfessionals,
                           int maxNoProfessionals);
    Guest NextGuest();  // the same, with the place's own counts
    Guest GetRandomVidstar();
    Guest GetRandomVidstarOverRank();  // one of the best 25 who isn't here yet
    void prepareCompanyNPC();
    void prepareCompanyNPC(std::int64_t idCompany);
    void SetAutoStoryFriends();                     // some strangers bring a commission
    platform::Routine cWaitForSeconds(float time);  // not counting pauses
    void CountAsDone();                             // closed from now on, the game goes on at home
    void CountAsDone(const EveningPay& pay);        // the same, and the player gets this

    static inline bool AskedToGoToYatch = false;  // somebody here has invited the player to the boat

    std::vector<DAO::Vidstar*> people;  // who is here
    std::vector<DAO::Vidstar*> peopleProfessional, peopleNoProfessional;
    DAO::Vidstar* companyNPC = nullptr;
    const DAO::Event_data* eventData = nullptr;
    DAO::Event* evento = nullptr;
    std::int64_t dresscode_id_style = 0, dresscode_id_color = 0;
    int totalOpenPositions = 0;
    int totalProfessionals = 0, totalNoProfessionals = 0;
    int currentnumProfessionals = 0, currentnumNoProfessionals = 0;
    bool givenDresscodeExp = false;
    float initialDelay = 0;  // seconds until the outfit is judged
    int numPositions = 0;    // below 1: as many as the scene has

protected:
    virtual bool IsHere(const DAO::Vidstar& somebody) const;  // and needn't come again
    virtual bool IsRedCarpet() const { return false; }
    virtual void OnEventEnds() {}                          // the closing word is on the screen
    static void GiveUpFilming();                           // what the player films here, if it isn't done
    virtual bool CountsAtItsEnd() const { return false; }  // and not from the door on: the player performs

    static void PutRingUnderStar();  // by which one finds oneself in the crowd

    // ---- Bringing people in. Each joins `people`, and is the `newcomer` afterwards.
    platform::Routine cSpawn(DAO::Vidstar* who, std::string behaviour = "AI_Dummy");
    platform::Routine cSpawnAt(DAO::Vidstar* who, Spawn spawn);  // dressed for the event
    platform::Routine cBringFriends(std::string behaviour);  // in a row behind the player; AI_Party dances
    static std::vector<DAO::Vidstar*> FriendsAlong();
    static std::vector<Spawn> GuestSpawns();  // all but the player's
    static Spawn TakeOne(std::vector<Spawn>& spawns);
    Character newcomer;

private:
    void FillPools();
    void CountPositions();
    void MeetCompany();
    void Welcome(DAO::Vidstar& who, Character body);
};
