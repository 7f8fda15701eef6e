/*
 * Runs the ingredient market and the player's pantry on three tables: the ingredients themselves,
 * a stall with the stock for each, and a shelf with the amount owned. Stalls and shelves are found
 * by ingredient id, and `AddMissingPlaces` has to create them before anything can be bought or
 * given. Buying moves an amount from stall to shelf. The room in the pantry isn't stored but
 * counted from the owned amounts, and company presents are chosen among the ingredients that still
 * fit.
 */
#include "simulation/shops/cooking/IngredienteDAO.h"

#include <functional>

#include "data/DAOExcel.h"
#include "data/Derived.h"
#include "data/tables/Cocina_ingrediente_data.h"
#include "data/tables/Cocina_ingrediente_owned.h"
#include "data/tables/Cocina_ingrediente_tienda.h"
#include "platform/core/Random.h"
#include "platform/core/Text.h"
#include "platform/scene/SceneObject.h"
#include "services/interface/Ui.h"
#include "services/texts/LocaleManager.h"
#include "services/utilities/AssetsLoader.h"
#include "simulation/engine/Engine.h"
#include "simulation/market/CompanyDAO.h"
#include "simulation/market/HouseData.h"
#include "simulation/vidstar/VidstarController.h"

using DAO::Cocina_ingrediente_data;
using DAO::Cocina_ingrediente_owned;
using DAO::Cocina_ingrediente_tienda;
using DAO::DAOExcel;

// How many levels back an ingredient still counts as new: at level 5, those with a minimum level
// of 4 or 5.
static constexpr int newLevels = 2;
static constexpr int firstIngredients[] = {9, 17, 49};  // chicken, tomato, garlic

static std::int64_t Level() {
    const platform::Ref<Engine> engine = Engine::Get();
    // Without an engine there is no player to ask, so the lowest level is assumed.
    return engine ? engine->vidstar->GetLevel() : 1;
}

// ---- All ingredients.

const std::vector<const Cocina_ingrediente_data*>& IngredienteDAO::Ingredients() {
    static DAO::Derived<std::vector<const Cocina_ingrediente_data*>> all;
    // The list lives in a static and is handed out by reference. Code that wants to filter it has
    // to copy it first, as `sendCompanyPresentIngredient` does.
    return all.Get(*DAOExcel::Cocina_ingrediente_data, [] {
        const auto rows = DAOExcel::Cocina_ingrediente_data->fill();
        return std::vector<const Cocina_ingrediente_data*>(rows.begin(), rows.end());
    });
}
IngredienteDAO::Ingredient IngredienteDAO::getById(std::int64_t id) {
    return DAOExcel::Cocina_ingrediente_data->getByid(id);
}
std::string IngredienteDAO::GetIngredientName(std::int64_t id) {
    const Ingredient ingredient = getById(id);
    // `Imagen` serves both as the text key here and as the file name in `getIngredientIcon`, so
    // changing it affects both.
    return ingredient ? LocaleManager::getLiteral(ingredient->Imagen) : std::string();
}
std::string IngredienteDAO::GetFamilyName(std::int64_t family) {
    // Builds the key from the name in the enum: family 0, `Ternera`, gives
    // "ingredient_family_ternera".
    return LocaleManager::getLiteral("ingredient_family_" +
                                     platform::Lower(platform::NameOf(IngredientFamily(family))));
}
IngredienteDAO::Sprite IngredienteDAO::getIngredientIcon(std::int64_t id) {
    const Ingredient ingredient = getById(id);
    if (!ingredient) return nullptr;
    return AssetsLoader::Instance().GetImage("GUI2.0/Cocina/Ingredients/" + ingredient->Imagen).sprite;
}
platform::Colour IngredienteDAO::getIngredientQualityColor(std::int64_t id) {
    const Ingredient ingredient = getById(id);
    // An unknown ingredient is coloured like quality 1, and so is any quality other than 2 and 3.
    const int quality = ingredient ? int(ingredient->Calidad) : 1;
    return platform::Colour::FromHex(quality == 3 ? "FF7100" : quality == 2 ? "008AC6" : "219618");
}

// ---- The market and the pantry.

void IngredienteDAO::CreateIngredientLibrary(std::int64_t savegame) {
    // Has to come first, because `PurchaseIngredient` gives nothing if the stall or the shelf is
    // missing.
    AddMissingPlaces(savegame);
    for (const int id : firstIngredients) PurchaseIngredient(id, 1);
}
void IngredienteDAO::AddMissingPlaces(std::int64_t savegame) {
    for (const Cocina_ingrediente_data* ingredient : Ingredients()) {
        // Existing stalls keep their stock, so running this again on the same game adds nothing.
        if (GetStoreIngredient(ingredient->Id)) continue;
        Cocina_ingrediente_tienda* stall = DAOExcel::Cocina_ingrediente_tienda->New();
        stall->Id_ingrediente = ingredient->Id;
        stall->Stock = ingredient->Max_stock;
        stall->Id_savegame = savegame;
        stall->Save();
    }
    // Shelves are checked apart from the stalls, so an ingredient that has only one of the two
    // gets the other.
    for (const Cocina_ingrediente_data* ingredient : Ingredients()) {
        if (getOwnedById(ingredient->Id)) continue;
        Cocina_ingrediente_owned* shelf = DAOExcel::Cocina_ingrediente_owned->New();
        shelf->Id_ingrediente = ingredient->Id;
        shelf->Id_savegame = savegame;
        shelf->Save();
    }
}
void IngredienteDAO::UpdateStoreIngredients(int day) {
    const std::int64_t level = Level();
    for (Cocina_ingrediente_tienda* stall : DAOExcel::Cocina_ingrediente_tienda->fill()) {
        const Ingredient ingredient = getById(stall->Id_ingrediente);
        // With a `Refresco_stock` of 3, stalls are filled on days 3, 6, 9 and so on. The test for
        // above 0 has to stand before the remainder, which would otherwise divide by zero.
        // Ingredients above the player's level aren't refilled, and `max` keeps a stock that is
        // already higher.
        if (ingredient && ingredient->Nivel_minimo <= level && ingredient->Refresco_stock > 0 &&
            day % ingredient->Refresco_stock == 0)
            stall->Stock = std::max(stall->Stock, ingredient->Max_stock);
    }
}

DAO::Link<Cocina_ingrediente_tienda> IngredienteDAO::GetStoreIngredient(std::int64_t id) {
    return DAOExcel::Cocina_ingrediente_tienda->getById_ingrediente(id);
}
std::vector<Cocina_ingrediente_tienda*> IngredienteDAO::GetStoreIngredients(MarketIngredientFilter filter) {
    using Range = std::pair<std::int64_t, std::int64_t>;
    const auto families = [&]() -> Range {
        switch (filter) {
            case MarketIngredientFilter::Carnes:
                return {0, 3};
            case MarketIngredientFilter::DelHuerto:
                return {4, 6};
            case MarketIngredientFilter::Hidratos:
                return {7, 9};
            case MarketIngredientFilter::TodoLoDemas:
                return {10, 12};
            default:
                return {0, 12};
        }
    }();
    const std::int64_t level = Level();
    std::vector<Cocina_ingrediente_tienda*> stalls;
    for (Cocina_ingrediente_tienda* stall : DAOExcel::Cocina_ingrediente_tienda->fill()) {
        const Ingredient ingredient = getById(stall->Id_ingrediente);
        if (!ingredient || ingredient->Nivel_minimo > level) continue;
        // At level 5 this drops minimum levels up to 3 and keeps 4 and 5.
        if (filter == MarketIngredientFilter::Novedades && ingredient->Nivel_minimo <= level - newLevels)
            continue;
        if (ingredient->Id_familia >= families.first && ingredient->Id_familia <= families.second)
            stalls.push_back(stall);
    }
    return stalls;
}
IngredienteDAO::Owned IngredienteDAO::getOwnedById(std::int64_t id) {
    return DAOExcel::Cocina_ingrediente_owned->getById_ingrediente(id);
}
std::vector<Cocina_ingrediente_owned*> IngredienteDAO::getOwnedIngredients() {
    std::vector<Cocina_ingrediente_owned*> there;
    // Each ingredient has a shelf row even when none is left, so only the amount tells whether it
    // is owned.
    for (Cocina_ingrediente_owned* owned : DAOExcel::Cocina_ingrediente_owned->fill())
        if (owned->Cantidad > 0) there.push_back(owned);
    return there;
}
void IngredienteDAO::PurchaseIngredient(std::int64_t id, int amount) {
    const auto stall = GetStoreIngredient(id);
    const Owned shelf = getOwnedById(id);
    if (!stall || !shelf) return platform::LogError("the market and the pantry don't know ingredient ", id);
    // The stock stops at 0, but the shelf gets the whole amount. Neither stock, money nor room is
    // checked here, so the caller has to do that before.
    stall->Stock = std::max<std::int64_t>(0, stall->Stock - amount);
    shelf->Cantidad += amount;
}
void IngredienteDAO::RemoveOwnedIngredientAmount(std::int64_t id, int amount) {
    // Taking more than there is leaves 0, and an ingredient without a shelf is ignored.
    if (const Owned shelf = getOwnedById(id))
        shelf->Cantidad = std::max<std::int64_t>(0, shelf->Cantidad - amount);
}

std::vector<IngredienteDAO::Slot> IngredienteDAO::initializeIngredientSlots(std::size_t count) {
    std::vector<Slot> slots(count);
    // Shared by all ingredients, so each one goes on where the one before it stopped.
    auto slot = slots.begin();
    for (Cocina_ingrediente_owned* owned : getOwnedIngredients()) {
        const Ingredient ingredient = getById(owned->Id_ingrediente);
        // A slot size of 0 would never reduce `left` below and would use up all the remaining
        // slots with nothing in them.
        if (!ingredient || ingredient->Cantidad_por_slot < 1) {
            platform::LogError("ingredient ", owned->Id_ingrediente, " fits on no shelf of the pantry");
            continue;
        }
        // Seven pieces at three per slot fill three slots with 3, 3 and 1. A slot is never shared
        // by two ingredients. If the slots run out, the rest isn't shown, but the player still
        // owns it.
        for (std::int64_t left = owned->Cantidad; left > 0 && slot != slots.end(); ++slot) {
            const std::int64_t here = std::min(left, ingredient->Cantidad_por_slot);
            *slot = {owned, int(here)};
            left -= here;
        }
    }

    return slots;
}

static std::int64_t ShelvesFor(const Cocina_ingrediente_data& ingredient, std::int64_t amount) {
    const std::int64_t each = std::max<std::int64_t>(1, ingredient.Cantidad_por_slot);
    // Rounds up: 7 pieces at 3 per slot need (7 + 2) / 3 = 3 slots, and 0 pieces need none. The
    // lower bound of 1 above prevents a division by zero.
    return (amount + each - 1) / each;
}
static std::int64_t UsedShelves() {
    std::int64_t used = 0;
    for (const Cocina_ingrediente_owned* owned : IngredienteDAO::getOwnedIngredients())
        if (const auto ingredient = IngredienteDAO::getById(owned->Id_ingrediente))
            used += ShelvesFor(*ingredient, owned->Cantidad);
    return used;
}
bool IngredienteDAO::HasRoomFor(const Cocina_ingrediente_data& ingredient, std::int64_t amount) {
    // Needs the ingredient's shelf row, so `AddMissingPlaces` must have run.
    const std::int64_t there = getOwnedById(ingredient.Id)->Cantidad;
    // Counts only the slots that are added. With 5 pieces at 3 per slot, one more still fits into
    // the second slot, so nothing is added and it needs no free slot.
    const std::int64_t more = ShelvesFor(ingredient, there + amount) - ShelvesFor(ingredient, there);
    return UsedShelves() + more <= HouseData::slotsDespensa;
}
// Tells the player about the present in the news, because it comes without a parcel.
static void TellOfPresent(const Cocina_ingrediente_data& present, std::int64_t amount) {
    News news(News::EType::COMPANY);
    news.title = IngredienteDAO::GetIngredientName(present.Id);
    news.des = LocaleManager::getLiteral("cook_present_in_pantry", "n", platform::Join(amount));
    news.sprite = IngredienteDAO::getIngredientIcon(present.Id);
    news.color = News::eventcolor::green;
    Ui::Tell(std::move(news));
}
bool IngredienteDAO::sendCompanyPresentIngredient(std::int64_t idCompany) {
    std::vector<const Cocina_ingrediente_data*> presents = Ingredients();
    // Applies a test only if at least one candidate passes it. The tests are wishes, and the list
    // can't become empty through them.
    const auto keep = [&presents](auto&& test) {
        if (std::ranges::any_of(presents, test)) std::erase_if(presents, std::not_fn(test));
    };
    const auto amountOf = [](const Cocina_ingrediente_data& ingredient) { return ingredient.Max_stock / 2; };
    // Room is a strict condition, unlike the wishes below, so it is tested first and may leave
    // nothing.
    std::erase_if(presents, [&](auto* one) { return !HasRoomFor(*one, amountOf(*one)); });
    if (presents.empty()) {
        Ui::ShowAlertUnlessPopup(LocaleManager::getLiteral("cook_shop_no_inventory_space_text"));
        return false;
    }
    keep([level = Level()](auto* ingredient) { return ingredient->Nivel_minimo <= level; });
    // Comes after the level, so if the company has no ingredient within reach, another one within
    // reach is given instead.
    keep([idCompany](auto* ingredient) { return ingredient->Id_companyia == idCompany; });
    const Cocina_ingrediente_data& present = *presents[platform::Random::Shared().Index(presents.size())];
    // Adds to the shelf directly, because `PurchaseIngredient` would also take the amount from the
    // market's stock.
    getOwnedById(present.Id)->Cantidad += amountOf(present);
    TellOfPresent(present, amountOf(present));
    // Only reached when something was handed over; with a full pantry the present isn't marked as
    // collected.
    CompanyDAO::CollectCompanyPresent(idCompany);
    return true;
}
