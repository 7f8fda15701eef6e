// A place for an event that was booked: guests by profession and dress code, and a company's person.
#pragma once
#include <cstdint>
#include <vector>

#include "data/Link.h"
#include "world/SceneRefs.h"
#include "world/places/Place.h"

namespace DAO {
struct Event;
struct Event_data;
struct Vidstar;
}  // namespace DAO

class PlaceEvent : public Place {
public:
    using Guest = DAO::Link<DAO::Vidstar>;

    platform::Routine cSetup() override;
    platform::Routine cEnd() override;
    void Update() override;

    // The next guest, so that the share of professionals comes out right; none if there is nobody left.
    Guest GetRandomVidstar(int& professionals, int& noProfessionals, int maxProfessionals,
                           int maxNoProfessionals);
    Guest GetRandomVidstar();
    Guest GetRandomVidstarOverRank();  // one of the best 25
    void prepareCompanyNPC();
    void prepareCompanyNPC(std::int64_t idCompany);
    platform::Routine cWaitForSeconds(float time);  // not counting pauses

    static inline bool AskedToGoToYatch = false;  // somebody has invited the player to the boat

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
};
