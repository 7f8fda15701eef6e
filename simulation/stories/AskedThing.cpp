#include "simulation/stories/AskedThing.h"

#include <algorithm>
#include <functional>
#include <vector>

#include "data/tables/Cocina_utensilio_data.h"
#include "data/tables/Gaming_platform.h"
#include "data/tables/Instrument_data.h"
#include "data/tables/Moda_shop_data.h"
#include "services/texts/LocaleManager.h"
#include "simulation/engine/Engine.h"
#include "simulation/engine/Purse.h"
#include "simulation/shops/Discounts.h"
#include "simulation/shops/PuchaseState.h"
#include "simulation/shops/ToolLine.h"
#include "simulation/shops/cooking/UtensilioDAO.h"
#include "simulation/shops/fashion/ModaShopDAO.h"
#include "simulation/shops/gaming/GamingGameLibraryDAO.h"
#include "simulation/shops/gaming/GamingPlatformDAO.h"
#include "simulation/shops/music/InstrumentDAO.h"

namespace {

template <class Row>
const Row& Choose(const Row& asked, const std::vector<const Row*>& owned, std::vector<const Row*> onSale) {
    const auto willDo = [&](const Row* one) { return AskedThing::WillDo(*one, asked); };
    if (const auto own = std::ranges::find_if(owned, willDo); own != owned.end()) return **own;
    std::erase_if(onSale, std::not_fn(willDo));
    return onSale.empty() ? asked : **std::ranges::min_element(onSale, {}, &Row::Price);
}

// Puts the unpacked things first, because `Choose` takes the first one that will do.
template <class Rows>
Rows AtHandFirst(Rows unpacked, const Rows& owned) {
    unpacked.insert(unpacked.end(), owned.begin(), owned.end());
    return unpacked;
}

std::string Tell(std::string_view key, const std::string& thing, float price) {
    return LocaleManager::getLiteral(key, "thing", thing, "price", LocaleManager::formatMoney(price, 0));
}

std::string Missing(const std::string& thing, float price) {
    return Tell("request_needs", thing, price);
}

}  // namespace

// The asked instrument will do, and so will the one just below it in its line and every better
// one in that line.
bool AskedThing::WillDo(const DAO::Instrument_data& one, const DAO::Instrument_data& asked) {
    return one.Id == asked.Id || asked.Previous_instrument == one.Id || ToolLine::IsBetter(one, asked);
}

bool AskedThing::WillDo(const DAO::Cocina_utensilio_data& one, const DAO::Cocina_utensilio_data& asked) {
    return one.Id_family == asked.Id_family;
}

const DAO::Instrument_data& AskedThing::OneToUse(const DAO::Instrument_data& asked) {
    return Choose(asked,
                  AtHandFirst(InstrumentDAO::GetPhysicalOwnedInstruments(PuchaseState::Purchased),
                              InstrumentDAO::GetPhysicalOwnedInstruments()),
                  InstrumentDAO::GetActiveNotOwnedInstruments());
}

const DAO::Cocina_utensilio_data& AskedThing::OneToUse(const DAO::Cocina_utensilio_data& asked) {
    return Choose(asked,
                  AtHandFirst(UtensilioDAO::GetPhysicalOwnedUtensilios(PuchaseState::Purchased),
                              UtensilioDAO::GetAllOwnedUtensilios()),
                  UtensilioDAO::GetActiveNotOwnedUtensilios());
}

// ---- Whether the player can get the thing, and how

static bool IsToolOwned(std::int64_t id) {
    return UtensilioDAO::IsUtensilioOwnedState(id) != PuchaseState::NotOwned;
}

static UtensilioDAO::Rows MissingDesks(const DAO::Cocina_utensilio_data& tool) {  // the smallest one first
    UtensilioDAO::Rows desks;
    for (auto desk = UtensilioDAO::GetById(tool.Min_cooking_desk);
         desk && !IsToolOwned(desk->Id) && desk->Id > UtensilioDAO::GetDeskLevel();
         desk = UtensilioDAO::GetById(desk->Min_cooking_desk))
        desks.insert(desks.begin(), &*desk);
    return desks;
}

bool AskedThing::IsInReach(const DAO::Instrument_data& instrument) {
    return InstrumentDAO::IsInstrumentOwned(instrument.Id) || CanPay(instrument.Price);
}

bool AskedThing::IsInReach(const DAO::Cocina_utensilio_data& tool) {
    float price = Discounts::PriceOf(tool);
    for (const DAO::Cocina_utensilio_data* desk : MissingDesks(tool)) price += Discounts::PriceOf(*desk);
    return IsToolOwned(tool.Id) || CanPay(price);
}

bool AskedThing::IsInReach(const DAO::Moda_shop_data& product) {
    return ModaShopDAO::GetProductOwned(product.Id) ||
           CanPay(float(ModaShopDAO::GetProductPrice(product, true)));
}

bool AskedThing::IsInReach(const DAO::Gaming_platform& console) {
    return GamingPlatformDAO::GetPlatformOwned(console.Id) ||
           CanPay(GamingGameLibraryDAO::GetConsolePrice(console, Engine::Get()->current_day));
}

std::string AskedThing::HowToGet(const DAO::Instrument_data& instrument) {
    if (InstrumentDAO::IsInstrumentOwned(instrument.Id)) return {};
    std::string text = Missing(InstrumentDAO::GetInstrumentName(instrument.Id), instrument.Price);
    if (!InstrumentDAO::HasTalentFor(instrument))
        LocaleManager::AddSentence(
            text, InstrumentDAO::TellMissingTalent(instrument, "_shop_instrument_need_talent"));
    if (!InstrumentDAO::HasRoomFor(instrument))
        LocaleManager::AddSentence(text, LocaleManager::getLiteral("_shop_no_instrument_space_text"));
    return text;
}

std::string AskedThing::HowToGet(const DAO::Cocina_utensilio_data& tool) {
    if (IsToolOwned(tool.Id)) return {};
    std::string text = Missing(UtensilioDAO::GetUtensilioName(tool.Id), Discounts::PriceOf(tool));
    for (const DAO::Cocina_utensilio_data* desk : MissingDesks(tool))
        LocaleManager::AddSentence(text, Tell("request_needs_first", UtensilioDAO::GetUtensilioName(desk->Id),
                                              Discounts::PriceOf(*desk)));
    return text;
}

std::string AskedThing::HowToGet(const DAO::Moda_shop_data& product) {
    if (ModaShopDAO::GetProductOwned(product.Id)) return {};
    return Missing(ModaShopDAO::GetProductName(product.Product),
                   float(ModaShopDAO::GetProductPrice(product, true)));
}

std::string AskedThing::HowToGet(const DAO::Gaming_platform& console) {
    if (GamingPlatformDAO::GetPlatformOwned(console.Id)) return {};
    std::string text = Missing(GamingGameLibraryDAO::getConsoleFullName(console.Name),
                               GamingGameLibraryDAO::GetConsolePrice(console, Engine::Get()->current_day));
    if (GamingPlatformDAO::FreeConsolesSpace() < 1)
        LocaleManager::AddSentence(text, LocaleManager::getLiteral("_shop_no_console_space_text"));
    return text;
}
