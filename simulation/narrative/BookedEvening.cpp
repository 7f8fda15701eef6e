#include "simulation/narrative/BookedEvening.h"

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
#include "simulation/stories/EventDAO.h"

using Phone = TechnologyDAO::EMobiles;

namespace {

bool IsAgainstAScore(const DAO::Event& event) {
    const EventDAO::EType kind = EventDAO::GetType(event);
    if (EventDAO::IsConcert(kind)) return ConcertDAO::GetConcertData(event)->Score_to_beat > 0;
    if (EventDAO::IsCatwalk(kind)) return ModaCatwalkDAO::GetCatwalkData(event)->Score_to_beat > 0;
    return EventDAO::IsRestaurant(kind) && DesafioDAO::GetDesafioData(event)->Puntuacion_a_superar > 0;
}

// The story sent the player there, or the player gives it; not a show of somebody else.
bool IsMeant(const DAO::Event& event) {
    return EventBooking::IsAwaited(event) || (EventDAO::IsPlayersShow(event) && event.Id_company <= 0);
}

const DAO::Event* Find(bool (*isOfKind)(EventDAO::EType), bool isContest = false) {
    for (const DAO::Event* event : EventDAO::GetAllIncomingEvents())
        if (event->Payed && !event->Assisted && isOfKind(EventDAO::GetType(*event)) && IsMeant(*event) &&
            IsAgainstAScore(*event) == isContest)
            return event;
    return nullptr;
}

const DAO::Event* FindLaunch(Phone phone) {
    const auto launch = Engine::Get()->narrativa->GetPresentationEvent(int(phone));
    return launch && launch->Payed ? &*launch : nullptr;
}

}  // namespace

const DAO::Event* BookedEvening::For(EObjetivo objective) {
    switch (objective) {
        using enum EObjetivo;
        case Casa1Congreso:
            return Find(EventDAO::IsFair);
        case Casa1Concierto:
            return Find(EventDAO::IsConcert);
        case Casa1Restaurante:
            return Find(EventDAO::IsRestaurant);
        case ModaCasa2Pasarela:
        case ModaCasa3OrganizarPasarelas:
            return Find(EventDAO::IsCatwalk);
        case Casa2_AsistirPresentacion:
            return FindLaunch(Phone::Blackberry);
        case Casa4_AsistirPresentacion:
            return FindLaunch(Phone::Iphone);
        case Casa5_Festival:
        case Casa6ConciertoEspacial:
            return Find(EventDAO::IsConcert, true);
        case Casa5_Restaurante:
        case Casa6RestauranteEspacial:
            return Find(EventDAO::IsRestaurant, true);
        case Casa5_Pasarela:
        case ModaCasa6PasarelaFinal:
            return Find(EventDAO::IsCatwalk, true);
        default:
            return nullptr;
    }
}
