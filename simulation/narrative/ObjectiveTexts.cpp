// The texts of a story line's goals, with names and numbers filled in.
#include "data/DAOExcel.h"
#include "data/tables/Cocina_utensilio_data.h"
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
#include "simulation/market/HouseData.h"
#include "simulation/narrative/EObjetivo.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/narrative/ObjectiveEvening.h"
#include "simulation/narrative/ObjectivePrice.h"
#include "simulation/people/Visits.h"
#include "simulation/shops/cooking/UtensilioDAO.h"
#include "simulation/shops/fashion/ModaSetOwnedDAO.h"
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

// Returns the price of a ticket to an evening of this kind where somebody expects the player.
std::string TicketTo(EventDAO::EType kind) {
    // Free evenings are passed over: if the player is awaited at two evenings that cost 0 and 50,
    // the text names 50.
    for (const DAO::Event* event : EventDAO::GetAllIncomingEvents())
        if (EventDAO::GetType(*event) == kind && EventBooking::IsAwaited(*event))
            if (const float price = EventBooking::calculateEventCost(*event); price > 0)
                return LocaleManager::Dollars(price);
    // Reached both when no such evening is in the calendar and when those found are free.
    return LocaleManager::getLiteral("story_nothing");
}

// Returns the values for the placeholders in a goal's texts. The title and the description get the
// same labels, so a case must supply what either of them uses, under the exact names in the texts.
LocaleManager::Labels LabelsOf(EObjetivo objective, const Narrativa& story) {
    const auto& balance = *DAO::DAOExcel::Game_balance_narrativa;
    // This is 0 once the goal is paid, or its evening is booked.
    const std::string price = LocaleManager::Dollars(ObjectivePrice::Of(objective));
    switch (objective) {
        using enum EObjetivo;
        case narrativa_preencargo_1:
            return {{"amount", Short(balance.RequisitoSubscriptores_PrimerEncargo->Value)}};
        case Casa1Congreso:
            // The ticket is priced from the calendar, because ObjectivePrice has no price for this
            // goal and would give 0. The same holds for the other goals that call TicketTo.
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
            // The request may not exist yet, and then the label is empty.
            const auto request = StoryDAO::GetLastStory(balance.Casa1_EngargoId_Moda->Value);
            return {{"request", request ? StoryFactory::TextsOf(*request).description : ""}};
        }
        case TalkToVisitor:
            // With nobody waiting, the name is empty, so the text can be asked for at any moment.
            return {{"visitor", story.GetWaitingVisitor() ? story.GetWaitingVisitor()->name() : ""}};
        case VisitorComes:
            // The time and the date below both come from NextMorning, so they describe the same
            // moment.
            return {{"visitor", story.GetVisitorOfTomorrow() ? story.GetVisitorOfTomorrow()->name() : ""},
                    {"time", Clock::Text(Clock::Minutes(Visits::NextMorning()))},
                    {"date", LocaleManager::formatDate(Visits::NextMorning())}};
        case MoveOn:
            // Names the house after the current one: in house 2, the text's key is
            // "_title_casa_3".
            return {{"house", LocaleManager::getLiteral(
                                  platform::Join("_title_casa_", Engine::Get()->current_house + 1))}};
        default:
            // Gives the same price under three names, so a text that says money, amount or num is
            // filled in without a case of its own. A goal whose amount isn't a price needs its own
            // case above.
            return {{"money", price},
                    {"amount", price},
                    {"num", price},
                    {"rent", LocaleManager::Dollars(HouseData::alquiler[1])}};
    }
}

// Returns how the keys of the goal's texts begin. By day, the texts about a coming visitor say that the
// visitor waits for a lesson to end.
std::string KeyOf(EObjetivo objective) {
    // Keys are built from the enumerator's name, so renaming a goal in EObjetivo means renaming
    // its texts, too. Casa1Guitarra, for example, leads to "Casa1Guitarra_title" and
    // "Casa1Guitarra_desc".
    if (objective == EObjetivo::VisitorComes && !Visits::IsQuietTime()) return "VisitorWaits";
    return std::string(platform::NameOf(objective));
}

// Returns how to get the thing that the player must buy for this goal, or the room that it needs.
std::string HowToGetWhatItNeeds(EObjetivo objective) {
    // The items named here must be the same ones that ObjectivePrice::Of prices, or the advice and
    // the price would speak of different things. An empty result means that there is nothing to
    // advise.
    switch (objective) {
        using enum EObjetivo;
        case Casa1Guitarra:
            return AskedThing::HowToGet(*InstrumentDAO::GetInstrument(int(Instrument::GuitarAcoustic1)));
        case Casa1Utensilio:
            return AskedThing::HowToGet(*UtensilioDAO::GetById(int(UtensilioDAO::Utensilio::Knife1)));
        case ModaCasa2MejorarMesa:
            return AskedThing::HowToGet(*ModaShopDAO::GetWorkshop(ModaShopDAO::WorkshopName::desk_slot_1));
        case ModaCasa3ConjuntosColaborador:
            return ModaSetOwnedDAO::HowToMakeRoom();
        default:
            return {};
    }
}

// Returns the advice to keep money for the next bills as well.
std::string WhatToKeepFor(EObjetivo objective) {
    // The difference is just the bills that ToSaveUp added: 500 to save for a price of 300 leaves
    // 200. For a move, or a goal that costs nothing, both values are equal and no advice follows.
    const float bills = ObjectivePrice::ToSaveUp(objective) - ObjectivePrice::Of(objective);
    if (bills <= 0) return {};
    return LocaleManager::getLiteral("story_keep_for_bills",
                                     {{"money", LocaleManager::Dollars(bills)},
                                      {"date", LocaleManager::formatDate(WeeklyExpenses::DayOfNextBill())}});
}

std::string FromWhenOn(EObjetivo objective) {
    // 0 stands for a goal without a hall as well as for a hall that is free now, and neither needs
    // a date. Days can be fractions: on day 12, a wait of 1.5 days gives the date and time of
    // 13.5.
    const float days = ObjectiveEvening::DaysUntilHall(objective);
    if (days <= 0) return {};
    return LocaleManager::getLiteral("story_hall_again", "when",
                                     Clock::DateAndTime(Engine::Get()->current_day + days));
}

}  // namespace

std::string Narrativa::GetObjectiveTitle(EObjetivo objective) const {
    // Comes first because the price is 0 while the parcel is under way, and the ordinary title
    // would be filled in with that.
    if (ObjectivePrice::IsOnItsWay(objective)) return LocaleManager::getLiteral("story_parcel_title");
    return LocaleManager::getLiteral(KeyOf(objective) + "_title", LabelsOf(objective, *this));
}

// If the goal needs a team and the player has none any more, the text says to hire somebody first.
std::string Narrativa::GetObjectiveDesc(EObjetivo objective) const {
    using enum EObjetivo;
    // The same test opens GetObjectiveTitle, so the title and the description change to the parcel
    // together.
    if (ObjectivePrice::IsOnItsWay(objective)) return LocaleManager::getLiteral("story_parcel_desc");
    const bool needsTeam =
        objective == Casa3Colaborador_5videos || objective == ModaCasa3ConjuntosColaborador;
    // From here on, the whole description is about hiring, including its labels and advice, while
    // the title stays that of the original goal. With a count of 1 the text changes, and with 2 it
    // stays.
    if (needsTeam && GetNumberCollaborators() < 2) objective = Casa3ContrataColaborador;
    // A booked evening needs only its date, so the price and the advice below are skipped. Every
    // goal that has a row in ObjectiveEvening's table can get here and needs a text that ends in
    // "_booked". The key takes the plain name, not KeyOf.
    if (const DAO::Event* const evening = ObjectiveEvening::Booked(objective))
        return LocaleManager::getLiteral(platform::Join(platform::NameOf(objective), "_booked"), "when",
                                         Clock::DateAndTime(evening->Day));
    std::string text = LocaleManager::getLiteral(KeyOf(objective) + "_desc", LabelsOf(objective, *this));
    // The order is that of the finished text: how to get the thing, what to keep for bills, and
    // when a hall is free. Each part may be empty.
    for (const std::string& more :
         {HowToGetWhatItNeeds(objective), WhatToKeepFor(objective), FromWhenOn(objective)})
        LocaleManager::AddSentence(text, more);
    return text;
}
