#include "simulation/shops/fashion/ModaShopDAO.h"

#include "data/DAOExcel.h"
#include "data/Derived.h"
#include "data/tables/Cloth_color.h"
#include "data/tables/Game_balance.h"
#include "data/tables/Moda_hairs_data.h"
#include "data/tables/Moda_makeup_data.h"
#include "data/tables/Moda_shop_data.h"
#include "data/tables/Moda_shop_owned.h"
#include "data/tables/Vidstar.h"
#include "platform/core/Text.h"
#include "platform/render/Picture.h"
#include "services/texts/LocaleManager.h"
#include "services/utilities/AssetsLoader.h"
#include "simulation/engine/Engine.h"
#include "simulation/shops/Discounts.h"
#include "simulation/shops/PuchaseState.h"
#include "simulation/vidstar/VidstarController.h"

using DAO::DAOExcel;
using DAO::Moda_shop_data;
using DAO::Moda_shop_owned;

namespace {

template <class Test>
ModaShopDAO::Colors ChooseColors(Test&& test) {
    ModaShopDAO::Colors colors;
    for (const DAO::Cloth_color* color : DAOExcel::Cloth_color->fill())
        if (test(*color)) colors.push_back(color);
    return colors;
}

template <class Test>
ModaShopDAO::Products Those(Test&& test) {
    ModaShopDAO::Products found;
    std::ranges::copy_if(ModaShopDAO::GetAllProducts(), std::back_inserter(found),
                         [&](auto* product) { return test(*product); });
    return found;
}
bool Is(const Moda_shop_data& product, ModaShopDAO::ShopType type) {
    return product.Type == platform::NameOf(type);
}
Moda_shop_owned& Need(const Moda_shop_data& product) {
    if (const auto owned = DAOExcel::Moda_shop_owned->getById_item(std::int64_t(product.Id))) return *owned;
    Moda_shop_owned* row = DAOExcel::Moda_shop_owned->New();
    row->Id_item = product.Id;
    row->Id_group = row->Consumable_amount = 1;
    row->Save();
    return *row;
}

void SortByOrder(ModaShopDAO::Colors& colors) {  // colours without an order come last
    std::ranges::stable_sort(colors, {},
                             [](auto* color) { return std::pair(color->Order == 0, color->Order); });
}

}  // namespace

// ---- All products of the shop.

const ModaShopDAO::Products& ModaShopDAO::GetAllProducts() {
    static DAO::Derived<Products> all;
    return all.Get(*DAOExcel::Moda_shop_data, [] {
        const auto rows = DAOExcel::Moda_shop_data->fill();
        return Products(rows.begin(), rows.end());
    });
}
ModaShopDAO::Products ModaShopDAO::GetProductsOfSubType(std::string_view name) {
    return Those([&](const Moda_shop_data& product) { return product.Sub_type == name; });
}
ModaShopDAO::Products ModaShopDAO::GetAllConsumables() {
    return Those([](const Moda_shop_data& product) { return Is(product, ShopType::consumable); });
}
ModaShopDAO::Product ModaShopDAO::GetProductById(std::int64_t id) {
    return DAOExcel::Moda_shop_data->getByid(id);
}
ModaShopDAO::Product ModaShopDAO::GetProductByName(std::string_view name) {
    return DAOExcel::Moda_shop_data->getByProduct(name);
}
std::string ModaShopDAO::GetProductName(std::string_view product) {
    return LocaleManager::getLiteral(product);
}
ModaShopDAO::Sprite ModaShopDAO::GetProductImage(const Moda_shop_data& product) {
    const std::string path = Is(product, ShopType::chroma) ? "Moda/Atrezzo/small/" + product.Product
                                                           : "GUI2.0/Moda/Shop/Shop_" + product.Image;
    return AssetsLoader::Instance().GetImage(path).sprite;
}
ModaShopDAO::Sprite ModaShopDAO::GetAtrezzoChromaImage(const Moda_shop_data& prop) {
    return AssetsLoader::Instance().GetImage("Moda/Atrezzo/" + prop.Product).sprite;
}
std::string ModaShopDAO::GetHouseRequirement(const Moda_shop_data& product) {
    if (Engine::Get()->current_house >= product.House_req) return {};
    return LocaleManager::getLiteral(
        "_unlocks_at_house", "house",
        LocaleManager::getLiteral(platform::Join("_title_casa_", product.House_req)));
}
int ModaShopDAO::GetProductPrice(const Moda_shop_data& product, bool applyTalents) {
    int price = int(product.Price);
    if (applyTalents) price = int(float(price) * (1 - Discounts::ShopperTalent()));
    return price;
}

// ---- What the player owns.

void ModaShopDAO::createLibrary() {
    int position = 0;
    for (const Moda_shop_data* product : GetAllProducts()) {
        if (product->Default != 1) continue;
        Moda_shop_owned& row = Need(*product);
        row.Purchase_state = std::int64_t(PuchaseState::Purchased);
        row.Position = Is(*product, ShopType::workshop) ? position : 0;
        ++position;
    }
}
DAO::Link<Moda_shop_owned> ModaShopDAO::GetProductOwned(std::int64_t id) {
    const auto owned = DAOExcel::Moda_shop_owned->getById_item(id);
    return owned && owned->Purchase_state != std::int64_t(PuchaseState::NotOwned) ? owned : nullptr;
}
ModaShopDAO::Products ModaShopDAO::GetOwnedProducts() {
    return Those(
        [](const Moda_shop_data& product) { return bool(GetProductOwned(std::int64_t(product.Id))); });
}
bool ModaShopDAO::IsOnItsWay(const Moda_shop_data& product) {
    const auto owned = GetProductOwned(std::int64_t(product.Id));
    return owned && owned->Purchase_state != std::int64_t(PuchaseState::Purchased);
}
void ModaShopDAO::PurchaseProduct(const Moda_shop_data& product, int position) {
    Moda_shop_owned& row = Need(product);
    row.Purchase_state = std::int64_t(PuchaseState::Delivering);
    row.Position = position;
}
void ModaShopDAO::PurchaseConsumable(const Moda_shop_data& product, int amount) {
    const bool isNew = !DAOExcel::Moda_shop_owned->getById_item(std::int64_t(product.Id));
    Moda_shop_owned& row = Need(product);
    row.Consumable_amount = (isNew ? 0 : row.Consumable_amount) + amount;
    row.Purchase_state = std::int64_t(PuchaseState::Purchased);
    row.Position = 1;
}
int ModaShopDAO::GetConsumableAmount(const Moda_shop_data& product) {
    const auto owned = GetProductOwned(std::int64_t(product.Id));
    return owned ? int(owned->Consumable_amount) : 0;
}
ModaShopDAO::Products ModaShopDAO::GetCosmetics(const DAO::Moda_makeup_data& makeup) {
    Products cosmetics;
    for (const std::string& name : {makeup.Cosmetic_1, makeup.Cosmetic_2, makeup.Cosmetic_3})
        if (const Product cosmetic = GetProductByName(platform::Trim(name))) cosmetics.push_back(cosmetic);
    return cosmetics;
}
bool ModaShopDAO::CanPayMakeupConsumables(const DAO::Moda_makeup_data* makeup) {
    return !makeup || std::ranges::all_of(GetCosmetics(*makeup), [](const Moda_shop_data* cosmetic) {
        return GetConsumableAmount(*cosmetic) > 0;
    });
}
static void ChangeCosmetics(const DAO::Moda_makeup_data* makeup, int by) {
    if (makeup)
        for (const Moda_shop_data* cosmetic : ModaShopDAO::GetCosmetics(*makeup))
            if (const auto owned = ModaShopDAO::GetProductOwned(std::int64_t(cosmetic->Id)))
                owned->Consumable_amount += by;
}
void ModaShopDAO::PayMakeupUseConsmeticCost(const DAO::Moda_makeup_data* makeup) {
    ChangeCosmetics(makeup, -1);
}
void ModaShopDAO::GiveBackCosmetics(const DAO::Moda_makeup_data* makeup) {
    ChangeCosmetics(makeup, 1);
}
void ModaShopDAO::SetProductOwnedState(std::int64_t id, PuchaseState state) {
    if (const auto owned = DAOExcel::Moda_shop_owned->getById_item(id))
        owned->Purchase_state = std::int64_t(state);
}
// A delivered workshop replaces the one of its kind that stands in the house, but not one that is
// still on its way.
void ModaShopDAO::SetProductCompleted(std::int64_t id) {
    const Product product = GetProductById(id);
    if (!product) return;
    if (Is(*product, ShopType::workshop))
        for (const Moda_shop_data* old : GetProductsOfSubType(product->Sub_type)) {
            const auto row = old == product ? nullptr : GetProductOwned(std::int64_t(old->Id));
            if (row && row->Purchase_state == std::int64_t(PuchaseState::Purchased)) row->Delete();
        }
    SetProductOwnedState(id, PuchaseState::Purchased);
}
void ModaShopDAO::SellProduct(std::int64_t id) {
    SetProductOwnedState(id, PuchaseState::NotOwned);
}

// ---- Workshops.

ModaShopDAO::Product ModaShopDAO::GetWorkshop(WorkshopName name) {
    return GetProductByName(platform::NameOf(name));
}
ModaShopDAO::WorkshopType ModaShopDAO::GetWorkshopType(const Moda_shop_data& product) {
    return platform::FromName<WorkshopType>(product.Sub_type).value_or(WorkshopType::none);
}
ModaShopDAO::Product ModaShopDAO::GetWorkshopOwned(WorkshopType type) {
    Product best;
    for (const Moda_shop_data* product : GetProductsOfSubType(platform::NameOf(type))) {
        const auto owned = GetProductOwned(std::int64_t(product->Id));
        if (owned && owned->Purchase_state == std::int64_t(PuchaseState::Purchased) &&
            (!best || product->Product_level > best->Product_level))
            best = product;
    }
    return best;
}
ModaShopDAO::Products ModaShopDAO::GetPhysicalOwnedTalleres() {
    Products best;
    for (const platform::EnumMember& type : platform::AllOf<WorkshopType>())
        if (const Product workshop = GetWorkshopOwned(WorkshopType(type.value))) best.push_back(workshop);
    return best;
}
int ModaShopDAO::GetWorkshopLevel(WorkshopType type) {
    const Product workshop = GetWorkshopOwned(type);
    return workshop ? int(workshop->Product_level) : 0;
}
// Workshops that were sold count, too, because their rows stay.
bool ModaShopDAO::HasDiscoveredWorkshop(WorkshopType type) {
    return std::ranges::any_of(
        GetProductsOfSubType(platform::NameOf(type)), [](const Moda_shop_data* product) {
            const auto row = DAOExcel::Moda_shop_owned->getById_item(std::int64_t(product->Id));
            return row && row->Purchase_state != std::int64_t(PuchaseState::Delivering);
        });
}
int ModaShopDAO::GetDeskMaxSlots(std::string_view name) {
    const Product desk = GetProductByName(name);
    return desk && GetWorkshopType(*desk) == WorkshopType::desk ? int(desk->Product_level) : 1;
}
static int Places() {
    return ModaShopDAO::GetWorkshopLevel(ModaShopDAO::WorkshopType::desk);
}
// The places that are taken by workshops of other kinds than this one. Desks take none.
static std::set<std::int64_t> TakenPlaces(ModaShopDAO::WorkshopType except) {
    std::set<std::int64_t> taken;
    for (const Moda_shop_data* product : ModaShopDAO::GetOwnedProducts())
        if (const auto type = ModaShopDAO::GetWorkshopType(*product);
            type != except && type != ModaShopDAO::WorkshopType::none &&
            type != ModaShopDAO::WorkshopType::desk)
            taken.insert(ModaShopDAO::GetProductOwned(std::int64_t(product->Id))->Position);
    return taken;
}
bool ModaShopDAO::CanPurchaseWorkshop(std::string_view name) {
    const Product product = GetProductByName(name);
    if (!product) return false;
    const WorkshopType type = GetWorkshopType(*product);
    return type == WorkshopType::desk || int(TakenPlaces(type).size()) < Places();
}
int ModaShopDAO::SearchFreeWorkshopPosition(const Moda_shop_data& product) {
    const WorkshopType type = GetWorkshopType(product);
    int free = 0;
    if (type != WorkshopType::desk && type != WorkshopType::none) {
        const std::set<std::int64_t> taken = TakenPlaces(type);
        for (int place = Places(); place > 0; --place)
            if (!taken.contains(place)) free = place;
    }
    if (const auto owned = GetProductOwned(std::int64_t(product.Id))) owned->Position = free;
    return free;
}

// ---- What a level of a workshop brings.

int ModaShopDAO::GetSewingNumClothesByWorkshopLevel(int level) {
    if (level < 1 || level > 4) return 0;
    const auto value = DAOExcel::Game_balance->getByid(platform::Join("moda_sewing_num_cloth_", level));
    return value ? int(value->Value) : 0;
}
int ModaShopDAO::GetMaxClothCreateModaSet() {
    return GetSewingNumClothesByWorkshopLevel(std::clamp(GetWorkshopLevel(WorkshopType::sewing), 1, 4));
}
int ModaShopDAO::GetNumberOfMakeUpAvailableByMakeUpLevel(int level) {
    return int(DAOExcel::Moda_makeup_data->fillByWorkshop_req(platform::Join("makeup_level_", level)).size());
}
int ModaShopDAO::GetNumberOfHairsAvailableByHairdresserLevel(int level) {
    return int(std::ranges::count(
        DAOExcel::Moda_hairs_data->fillByWorkshop_req(platform::Join("hairdress_level_", level)),
        Engine::Get()->vidstar->data->Sex, &DAO::Moda_hairs_data::Sex));
}
ModaShopDAO::Colors ModaShopDAO::FillDyeingColorsFromWorkshopLevelToLow(int level, int onlyEditor) {
    Colors colors = ChooseColors([&](auto& color) {
        return color.Only_editor == onlyEditor && color.Workshop_dyeing_num > 0 &&
               color.Workshop_dyeing_num <= level;
    });
    SortByOrder(colors);
    return colors;
}
ModaShopDAO::Colors ModaShopDAO::FillDyeingColorsHigherThanWorkshopLevel(int level, int onlyEditor) {
    Colors colors = ChooseColors(
        [&](auto& color) { return color.Only_editor == onlyEditor && color.Workshop_dyeing_num > level; });
    SortByOrder(colors);
    return colors;
}
ModaShopDAO::Colors ModaShopDAO::GetColorsThatComeWith(const Moda_shop_data& workshop) {
    Colors colors = ChooseColors([&](auto& color) {
        return color.Workshop_hairdress_req == workshop.Product ||
               (color.Workshop_dyeing_req == workshop.Product && color.Only_editor == 0);
    });
    SortByOrder(colors);
    return colors;
}
ModaShopDAO::Colors ModaShopDAO::FillHairColorsFromWorkshopLevelToLow(int level, int onlyEditor) {
    return ChooseColors([&](auto& color) {
        return color.Workshop_hairdress_num > 0 && color.Workshop_hairdress_num <= level &&
               (onlyEditor <= 0 || color.Only_editor == onlyEditor);
    });
}
ModaShopDAO::Colors ModaShopDAO::FillHairColorsHigherThanWorkshopLevel(int level, int onlyEditor) {
    return ChooseColors([&](auto& color) {
        return color.Workshop_hairdress_num > level && (onlyEditor <= 0 || color.Only_editor == onlyEditor);
    });
}
