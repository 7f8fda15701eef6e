// The words of what a story line asks, with the numbers put in.
#include "data/DAOExcel.h"
#include "data/tables/Cocina_desafio_data.h"
#include "data/tables/Cocina_utensilio_data.h"
#include "data/tables/Concert_data.h"
#include "data/tables/Event.h"
#include "data/tables/Game_balance_narrativa.h"
#include "data/tables/Instrument_data.h"
#include "data/tables/Moda_shop_data.h"
#include "platform/core/Text.h"
#include "services/texts/Clock.h"
#include "services/texts/LocaleManager.h"
#include "services/texts/ShortNumber.h"
#include "simulation/channel/EventBooking.h"
#include "simulation/engine/Engine.h"
#include "simulation/engine/WeeklyExpenses.h"
#include "simulation/market/CompanyDAO.h"
#include "simulation/market/ConcertDAO.h"
#include "simulation/market/HouseData.h"
#include "simulation/narrative/EObjetivo.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/narrative/ObjectivePrice.h"
#include "simulation/shops/TechnologyDAO.h"
#include "simulation/shops/cooking/DesafioDAO.h"
#include "simulation/shops/cooking/UtensilioDAO.h"
#include "simulation/shops/fashion/ModaShopDAO.h"
#include "simulation/shops/music/Instrument.h"
#include "simulation/shops/music/InstrumentDAO.h"
#include "simulation/stories/AskedThing.h"
#include "simulation/stories/EventDAO.h"
#include "simulation/stories/StoryDAO.h"
#include "simulation/stories/StoryFactory.h"
#include "simulation/vidstar/VidstarController.h"

namespace {

std::string Short(std::int64_t number) {
    return ShortNumber(double(number));
}

std::string Money(std::int64_t amount) {
    return LocaleManager::formatMoney(float(amount), 0);
}

// To the evening of this kind that the story waits for.
std::string TicketTo(EventDAO::EType kind) {
    for (const DAO::Event* event : EventDAO::GetAllIncomingEvents())
        if (EventDAO::GetType(*event) == kind && EventBooking::IsAwaited(*event))
            if (const float price = EventBooking::calculateEventCost(*event); price > 0)
                return Money(std::int64_t(price));
    return LocaleManager::getLiteral("story_nothing");
}

LocaleManager::Labels LabelsOf(EObjetivo objective, const Narrativa& story) {
    const auto& balance = *DAO::DAOExcel::Game_balance_narrativa;
    const std::string price = Money(std::int64_t(ObjectivePrice::Of(objective)));
    switch (objective) {
        using enum EObjetivo;
        case narrativa_preencargo_1:
            return {{"amount", Short(balance.RequisitoSubscriptores_PrimerEncargo->Value)}};
        case Casa1Congreso:
            return {{"money", TicketTo(EventDAO::EType::Feria1)}};
        case ModaCasa1RegistroPasarela:
            return {{"money", TicketTo(EventDAO::EType::Pasarela1)}};
        case Casa2_AsistirPresentacion:
        case Casa4_AsistirPresentacion:
            return {{"money", TicketTo(EventDAO::EType::Presentacion)}};
        case Casa2_PublicacionesMobil:
            return {{"amount", Short(story.RequisiteMessagePublish_Casa2())}};
        case Casa2_100KSubs:
            return {{"amount", Short(story.RequisiteSubs_EndCasa2())}};
        case Casa3Colaborador_5videos:
            return {{"amount", Short(story.RequisiteVideos_ColabCasa3())}};
        case Casa3NuevoPC_10videos:
            return {{"amount", Short(story.RequisiteVideos_EndCasa3())}};
        case Casa4_PublicacionesMobil:
            return {{"amount", Short(story.RequisiteSelfies_Casa4())}};
        case Casa4_EntrarNetworkTop:
            return {{"RequisitoSubscriptores_IrCasa5", Short(balance.RequisitoSubscriptores_IrCasa5->Value)}};
        case ModaCasa2Empresas:
        case ModaCasa4EventoVIP:
            return {{"company_name", CompanyDAO::GetCompanyName(story.ModaBrandId())}};
        case ModaCasa3ConjuntosColaborador:
            return {{"num", Short(balance.Casa3_NumConjuntos->Value)}};
        case ModaCasa3OrganizarPasarelas:
            return {{"num", Short(balance.Casa3_NumPasarelas->Value)}, {"money", price}};
        case Casa5_Pasarela:
            return {{"points", LocaleManager::formatNumber(balance.Casa5_PasarelaScoreToBeat->Value)},
                    {"money", price}};
        case ModaCasa6PasarelaFinal:
            return {{"points", LocaleManager::formatNumber(balance.Casa6_PasarelaScoreToBeat->Value)},
                    {"money", price}};
        case ModaCasa1PrimerEncargo: {
            const auto request = StoryDAO::GetLastStory(balance.Casa1_EngargoId_Moda->Value);
            return {{"request", request ? StoryFactory::TextsOf(*request).description : ""}};
        }
        case TalkToVisitor:
            return {{"visitor", story.GetWaitingVisitor() ? story.GetWaitingVisitor()->name() : ""}};
        case MoveOn:
            return {{"house", LocaleManager::getLiteral(
                                  platform::Join("_title_casa_", Engine::Get()->current_house + 1))}};
        default:
            return {
                {"money", price}, {"amount", price}, {"num", price}, {"rent", Money(HouseData::alquiler[1])}};
    }
}

bool IsContest(const DAO::Event& event) {
    const EventDAO::EType kind = EventDAO::GetType(event);
    if (EventDAO::IsConcert(kind)) return ConcertDAO::GetConcertData(event)->Score_to_beat > 0;
    return EventDAO::IsRestaurant(kind) && DesafioDAO::GetDesafioData(event)->Puntuacion_a_superar > 0;
}

// The evening that it is about, once that is booked.
const DAO::Event* BookedFor(EObjetivo objective, const Narrativa& story) {
    using Phone = TechnologyDAO::EMobiles;
    const auto find = [](bool (*isOfKind)(EventDAO::EType), bool isContest = false) -> const DAO::Event* {
        for (const DAO::Event* event : EventDAO::GetAllIncomingEvents())
            if (event->Payed && isOfKind(EventDAO::GetType(*event)) && EventBooking::IsAwaited(*event) &&
                IsContest(*event) == isContest)
                return event;
        return nullptr;
    };
    const auto findLaunch = [&story](Phone phone) -> const DAO::Event* {
        const auto launch = story.GetPresentationEvent(int(phone));
        return launch && launch->Payed ? &*launch : nullptr;
    };
    switch (objective) {
        using enum EObjetivo;
        case Casa1Congreso:
            return find(EventDAO::IsFair);
        case Casa1Concierto:
            return find(EventDAO::IsConcert);
        case Casa1Restaurante:
            return find(EventDAO::IsRestaurant);
        case Casa2_AsistirPresentacion:
            return findLaunch(Phone::Blackberry);
        case Casa4_AsistirPresentacion:
            return findLaunch(Phone::Iphone);
        case Casa5_Festival:
            return find(EventDAO::IsConcert, true);
        case Casa5_Restaurante:
        case Casa6RestauranteEspacial:
            return find(EventDAO::IsRestaurant, true);
        default:
            return nullptr;
    }
}

// What has to be bought for it.
std::string HowToGetWhatItNeeds(EObjetivo objective) {
    switch (objective) {
        using enum EObjetivo;
        case Casa1Guitarra:
            return AskedThing::HowToGet(*InstrumentDAO::GetInstrument(int(Instrument::GuitarAcoustic1)));
        case Casa1Utensilio:
            return AskedThing::HowToGet(*UtensilioDAO::GetById(int(UtensilioDAO::Utensilio::Knife1)));
        case ModaCasa2MejorarMesa:
            return AskedThing::HowToGet(*ModaShopDAO::GetWorkshop(ModaShopDAO::WorkshopName::desk_slot_1));
        default:
            return {};
    }
}

// Whoever buys it has bills to pay as well.
std::string WhatToKeepFor(EObjetivo objective) {
    const float bills = ObjectivePrice::ToSaveUp(objective) - ObjectivePrice::Of(objective);
    if (bills <= 0) return {};
    return LocaleManager::getLiteral("story_keep_for_bills",
                                     {{"money", Money(std::int64_t(bills))},
                                      {"date", LocaleManager::formatDate(WeeklyExpenses::DayOfNextBill())}});
}

}  // namespace

std::string Narrativa::GetObjectiveTitle(EObjetivo objective) const {
    if (ObjectivePrice::IsOnItsWay(objective)) return LocaleManager::getLiteral("story_parcel_title");
    return LocaleManager::getLiteral(platform::Join(platform::NameOf(objective), "_title"),
                                     LabelsOf(objective, *this));
}

// Whoever has let the last teammate go begins with a new one.
std::string Narrativa::GetObjectiveDesc(EObjetivo objective) const {
    using enum EObjetivo;
    if (ObjectivePrice::IsOnItsWay(objective)) return LocaleManager::getLiteral("story_parcel_desc");
    const bool needsTeam =
        objective == Casa3Colaborador_5videos || objective == ModaCasa3ConjuntosColaborador;
    if (needsTeam && GetNumberCollaborators() < 2) objective = Casa3ContrataColaborador;
    if (const DAO::Event* const evening = BookedFor(objective, *this))
        return LocaleManager::getLiteral(platform::Join(platform::NameOf(objective), "_booked"), "when",
                                         Clock::DateAndTime(evening->Day));
    std::string text = LocaleManager::getLiteral(platform::Join(platform::NameOf(objective), "_desc"),
                                                 LabelsOf(objective, *this));
    for (const std::string& more : {HowToGetWhatItNeeds(objective), WhatToKeepFor(objective)})
        if (!more.empty()) text += " " + more;
    return text;
}
