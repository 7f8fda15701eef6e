/*
 * Works out how much money a story goal still asks for. Of first rules out what is paid already,
 * with the help of IsOnItsWay and ObjectiveEvening, then reads the price from the shop or balance
 * table that fits the goal, and leaves the remaining goals to the hall prices. ToSaveUp builds on
 * Of and adds a month's expenses, so that the purchase doesn't leave the player unable to pay the
 * bills.
 */
#include "simulation/narrative/ObjectivePrice.h"

#include "data/DAOExcel.h"
#include "data/tables/Cocina_utensilio_data.h"
#include "data/tables/Game_balance_narrativa.h"
#include "data/tables/Instrument_data.h"
#include "data/tables/Moda_shop_data.h"
#include "data/tables/Technology_item.h"
#include "simulation/engine/Engine.h"
#include "simulation/engine/WeeklyExpenses.h"
#include "simulation/market/HouseData.h"
#include "simulation/narrative/EObjetivo.h"
#include "simulation/narrative/Narrativa.h"
#include "simulation/narrative/ObjectiveEvening.h"
#include "simulation/shops/Discounts.h"
#include "simulation/shops/PuchaseState.h"
#include "simulation/shops/TechnologyDAO.h"
#include "simulation/shops/cooking/UtensilioDAO.h"
#include "simulation/shops/fashion/ModaShopDAO.h"
#include "simulation/shops/music/Instrument.h"
#include "simulation/shops/music/InstrumentDAO.h"

using Phone = TechnologyDAO::EMobiles;

// A new goal about moving house belongs here as well as in the switch of Of, or ToSaveUp would add
// the bills to its price.
static bool IsMove(EObjetivo objective) {
    using enum EObjetivo;
    return objective == Casa1CompartirPiso || objective == ModaCasa1CambiarPiso ||
           objective == Casa5Espacio || objective == ModaCasa5EstacionEspacial;
}

float ObjectivePrice::Of(EObjetivo objective) {
    const auto& balance = *DAO::DAOExcel::Game_balance_narrativa;
    // This has to come before the switch, which knows prices but not payments: an ordered phone or
    // a booked hall would be quoted again in full.
    if (IsOnItsWay(objective) || ObjectiveEvening::Booked(objective)) return 0;
    switch (objective) {
        using enum EObjetivo;
        case Casa1CompartirPiso:
        case ModaCasa1CambiarPiso:
            return float(HouseData::moneyReq[1]);
        case Casa1Guitarra:
            return InstrumentDAO::GetInstrument(int(Instrument::GuitarAcoustic1))->Price;
        case Casa1Utensilio:
            return Discounts::PriceOf(*UtensilioDAO::GetById(int(UtensilioDAO::Utensilio::Knife1)));
        case Casa2_ComprarMovil:
            return TechnologyDAO::GetTechPrice(*TechnologyDAO::GetMobile(Phone::Blackberry));
        case ModaCasa2MejorarMesa:
            return float(ModaShopDAO::GetProductPrice(
                *ModaShopDAO::GetWorkshop(ModaShopDAO::WorkshopName::desk_slot_1), true));
        case Casa3NuevoPC:
            return float(balance.Casa3_PrecioPC->Value);
        case Casa4_ComprarMovil:
            return TechnologyDAO::GetTechPrice(*TechnologyDAO::GetMobile(Phone::Iphone));
        case Casa5Espacio:
            return float(HouseData::moneyReq[5]);
        case ModaCasa5EstacionEspacial:
            // This move takes its price from the story's balance table, not from the house prices
            // that the other moves use.
            return float(balance.ModaCasa5_PriceChangeHouse->Value);
        default:
            // Goals without a case end here, and those that need no hall get 0.
            return ObjectiveEvening::HallPrice(objective);
    }
}

float ObjectivePrice::ToSaveUp(EObjetivo objective) {
    const float price = Of(objective);
    // For a move, return only the price, because the question before a move names the bills itself.
    if (price <= 0 || IsMove(objective)) return price;
    // With a price of 300 and monthly expenses of 200, the player should have 500. A free or paid
    // goal has left above with 0, so it doesn't ask anybody to save for bills alone.
    return price + Engine::Get()->weeklyexpenses->GetMonthlyExpenses();
}

// Whether the player has bought the phone for this goal, but it hasn't arrived yet.
bool ObjectivePrice::IsOnItsWay(EObjetivo objective) {
    // The purchase marks the item as owned, but the phone counts as owned only later. Once both
    // are true, the goal is no longer on its way.
    const auto isOrdered = [](Phone phone) {
        return TechnologyDAO::GetTechOwned(TechnologyDAO::GetMobile(phone)->Id) &&
               !TechnologyDAO::IsMobileOwned(phone);
    };
    return (objective == EObjetivo::Casa2_ComprarMovil && isOrdered(Phone::Blackberry)) ||
           (objective == EObjetivo::Casa4_ComprarMovil && isOrdered(Phone::Iphone));
}
