/*
 * Finds the evening that a story goal asks for, and the price and waiting time of its hall. One
 * table ties each such goal to a search function and, where a hall is needed, to two functions for
 * its price and its days. The three public functions look up the goal's row and call the matching
 * function, so a goal without a row yields null or 0. Nothing is remembered between calls, and
 * each one asks the calendar and the shops again.
 */
#include "simulation/narrative/ObjectiveEvening.h"

#include <algorithm>
#include <string_view>

#include "data/tables/Cocina_desafio_data.h"
#include "data/tables/Concert_data.h"
#include "data/tables/Event.h"
#include "data/tables/Moda_catwalk_data.h"
#include "simulation/channel/EventBooking.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/ConcertDAO.h"
#include "simulation/narrative/EObjetivo.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/shops/TechnologyDAO.h"
#include "simulation/shops/cooking/DesafioDAO.h"
#include "simulation/shops/fashion/ModaCatwalkDAO.h"
#include "simulation/stories/EventController.h"
#include "simulation/stories/EventDAO.h"

using Phone = TechnologyDAO::EMobiles;

namespace {

// Each kind keeps its score in its own data, so the kind is settled first. An evening that is no
// concert, catwalk or restaurant, such as a fair, counts as no contest.
bool IsAgainstAScore(const DAO::Event& event) {
    const EventDAO::EType kind = EventDAO::GetType(event);
    if (EventDAO::IsConcert(kind)) return ConcertDAO::GetConcertData(event)->Score_to_beat > 0;
    if (EventDAO::IsCatwalk(kind)) return ModaCatwalkDAO::GetCatwalkData(event)->Score_to_beat > 0;
    return EventDAO::IsRestaurant(kind) && DesafioDAO::GetDesafioData(event)->Puntuacion_a_superar > 0;
}

// Whether this evening can count for a goal: somebody expects the player there, or it is
// the player's own show.
bool IsMeant(const DAO::Event& event) {
    return EventBooking::IsAwaited(event) || (EventDAO::IsPlayersShow(event) && event.Id_company <= 0);
}

// The kind and the contest flag are template arguments, so each combination becomes a plain
// function without parameters that fits into Evening::booked.
template <bool (*isOfKind)(EventDAO::EType), bool isContest = false>
const DAO::Event* Find() {
    const EventController& evenings = *Engine::Get()->eventController;
    // The first match in calendar order wins. A concert with a Score_to_beat of 0 can answer
    // Casa1Concierto and one with 500 can answer Casa5_Festival, but no concert answers both.
    for (const DAO::Event* event : EventDAO::GetAllIncomingEvents())
        if (event->Payed && !evenings.WasThere(*event) && isOfKind(EventDAO::GetType(*event)) &&
            IsMeant(*event) && IsAgainstAScore(*event) == isContest)
            return event;
    return nullptr;
}

template <Phone phone>
const DAO::Event* FindLaunch() {
    // The story knows the launch by its phone, so there is no search through the calendar. Unlike
    // Find, this doesn't ask whether the player was there already.
    const auto launch = Engine::Get()->narrativa->GetPresentationEvent(int(phone));
    return launch && launch->Payed ? &*launch : nullptr;
}

float PriceOfShow(std::string_view show) {
    return float(ModaCatwalkDAO::GetCatwalkPrice(show, ModaCatwalkDAO::EDifficulty::EASY));
}

using Number = float (*)();

struct Evening {
    EObjetivo objective;
    const DAO::Event* (*booked)();
    // Both default to a function that returns 0, so callers need no null check. The second default
    // copies the row's own hallPrice, so a row that gives a price must also give its days, or the
    // price would be returned as a number of days.
    Number hallPrice = [] { return 0.f; }, daysUntilHall = hallPrice;
};

const Evening* EveningOf(EObjetivo objective) {
    using enum EObjetivo;
    constexpr bool isContest = true;
    constexpr Number nextShow = ModaCatwalkDAO::GetTimeLeftNextCatwalk;
    // The table is static, so the row pointer returned below stays valid after the call.
    static constexpr Evening evenings[] = {
        {Casa1Congreso, Find<EventDAO::IsFair>},
        {Casa1Concierto, Find<EventDAO::IsConcert>},
        {Casa1Restaurante, Find<EventDAO::IsRestaurant>},
        {Casa2_AsistirPresentacion, FindLaunch<Phone::Blackberry>},
        {Casa4_AsistirPresentacion, FindLaunch<Phone::Iphone>},
        {Casa5_Festival, Find<EventDAO::IsConcert, isContest>},
        {Casa5_Restaurante, Find<EventDAO::IsRestaurant, isContest>},
        {Casa6RestauranteEspacial, Find<EventDAO::IsRestaurant, isContest>},
        {Casa6ConciertoEspacial, Find<EventDAO::IsConcert, isContest>,
         [] { return ConcertDAO::GetHallCost(ConcertDAO::harborBowl, false); },
         ConcertDAO::GetTimeLeftNextConcert},
        {ModaCasa2Pasarela, Find<EventDAO::IsCatwalk>, [] { return PriceOfShow("moda_show_01"); }, nextShow},
        {ModaCasa3OrganizarPasarelas, Find<EventDAO::IsCatwalk>, [] { return PriceOfShow("moda_show_01"); },
         nextShow},
        {Casa5_Pasarela, Find<EventDAO::IsCatwalk, isContest>, [] { return PriceOfShow("moda_show_02"); },
         nextShow},
        {ModaCasa6PasarelaFinal, Find<EventDAO::IsCatwalk, isContest>,
         [] { return PriceOfShow("moda_show_03"); }, nextShow},
    };
    const Evening* const found = std::ranges::find(evenings, objective, &Evening::objective);
    return found == std::end(evenings) ? nullptr : found;
}

}  // namespace

// Null means either that the goal has no evening or that none is booked and paid yet.
const DAO::Event* ObjectiveEvening::Booked(EObjetivo objective) {
    const Evening* const evening = EveningOf(objective);
    return evening ? evening->booked() : nullptr;
}
float ObjectiveEvening::HallPrice(EObjetivo objective) {
    const Evening* const evening = EveningOf(objective);
    return evening ? evening->hallPrice() : 0;
}
float ObjectiveEvening::DaysUntilHall(EObjetivo objective) {
    const Evening* const evening = EveningOf(objective);
    return evening ? evening->daysUntilHall() : 0;
}
