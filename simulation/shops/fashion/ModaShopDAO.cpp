#include "simulation/shops/fashion/ModaShopDAO.h"

#include "data/DAOExcel.h"
#include "data/tables/Cloth_color.h"
#include "platform/core/Unbuilt.h"

using DAO::DAOExcel;

namespace {

template <class Test>
ModaShopDAO::Colors ChooseColors(Test&& test) {
    ModaShopDAO::Colors colors;
    for (const DAO::Cloth_color* color : DAOExcel::Cloth_color->fill())
        if (test(*color)) colors.push_back(color);
    return colors;
}

void SortByOrder(ModaShopDAO::Colors& colors) {  // 0 comes last
    std::ranges::stable_sort(colors, {},
                             [](auto* color) { return std::pair(color->Order == 0, color->Order); });
}

}  // namespace

const ModaShopDAO::Products& ModaShopDAO::GetAllProducts() {
    UNBUILT;
    static ModaShopDAO::Products none;
    return none;
}
ModaShopDAO::Products ModaShopDAO::GetProductsOfSubType(std::string_view name) {
    return UNBUILT;
}
ModaShopDAO::Products ModaShopDAO::GetAllConsumables() {
    return UNBUILT;
}
ModaShopDAO::Product ModaShopDAO::GetProductById(std::int64_t id) {
    return UNBUILT;
}
ModaShopDAO::Product ModaShopDAO::GetProductByName(std::string_view name) {
    return UNBUILT;
}
std::string ModaShopDAO::GetProductName(std::string_view product) {
    return UNBUILT;
}
ModaShopDAO::Sprite ModaShopDAO::GetProductImage(const DAO::Moda_shop_data& product) {
    // "GUI2.0/Moda/Shop/Shop_" + its Image.
    return UNBUILT;
}
ModaShopDAO::Sprite ModaShopDAO::GetAtrezzoChromaImage(const DAO::Moda_shop_data& prop) {
    // "Moda/Atrezzo/" + its Product.
    return UNBUILT;
}
int ModaShopDAO::GetProductPrice(const DAO::Moda_shop_data& product, bool applyTalents, bool applyPerks) {
    // Price * (1 - VIPShopper / 100), cut, * (1 + the shop price perk), cut.
    return UNBUILT;
}
DAO::Link<DAO::Moda_shop_owned> ModaShopDAO::GetProductOwned(std::int64_t id) {
    // None if it is NotOwned.
    return UNBUILT;
}
ModaShopDAO::Products ModaShopDAO::GetOwnedProducts() {
    return UNBUILT;
}
void ModaShopDAO::PurchaseProduct(const DAO::Moda_shop_data& product, int position) {
    // Delivering, there. A workshop: OnNewTallerPurchasedEvent of Narrativa.
    UNBUILT;
}
void ModaShopDAO::PurchaseConsumable(const DAO::Moda_shop_data& product, int amount) {
    UNBUILT;
}
void ModaShopDAO::SetProductOwnedState(std::int64_t id, PuchaseState state) {
    UNBUILT;
}
void ModaShopDAO::SetProductCompleted(std::int64_t id) {
    // Purchased. A workshop takes the place of the others of its Sub_type.
    UNBUILT;
}
void ModaShopDAO::SellProduct(std::int64_t id) {
    UNBUILT;
}
ModaShopDAO::Product ModaShopDAO::GetWorkshop(WorkshopName name) {
    return UNBUILT;
}
ModaShopDAO::WorkshopType ModaShopDAO::GetWorkshopType(const DAO::Moda_shop_data& product) {
    return UNBUILT;
}
ModaShopDAO::Product ModaShopDAO::GetWorkshopOwned(WorkshopType type) {
    // The Purchased one of the highest Product_level.
    return UNBUILT;
}
ModaShopDAO::Products ModaShopDAO::GetPhysicalOwnedTalleres() {
    // The best one of each type, in their order.
    return UNBUILT;
}
int ModaShopDAO::GetWorkshopLevel(WorkshopType type) {
    // Its Product_level, 0 without.
    return UNBUILT;
}
bool ModaShopDAO::HasDiscoveredWorkshop(WorkshopType type) {
    return UNBUILT;
}
int ModaShopDAO::GetDeskMaxSlots(std::string_view name) {
    return UNBUILT;
}
bool ModaShopDAO::CanPurchaseWorkshop(std::string_view name) {
    // A desk always; else while fewer workshops of other types are owned than the best desk has room for.
    return UNBUILT;
}
int ModaShopDAO::SearchFreeWorkshopPosition(const DAO::Moda_shop_data& product) {
    // From 1 up to the room of the desk: the first that no workshop of another type has; 0 for the desk
    // itself. Kept in the row of the product, too.
    return UNBUILT;
}
int ModaShopDAO::GetSewingNumClothesByWorkshopLevel(int level) {
    // moda_sewing_num_cloth_1 to 4, else 0.
    return UNBUILT;
}
int ModaShopDAO::GetMaxClothCreateModaSet() {
    return UNBUILT;
}
int ModaShopDAO::GetNumberOfMakeUpAvailableByMakeUpLevel(int level) {
    return UNBUILT;
}
int ModaShopDAO::GetNumberOfHairsAvailableByHairdresserLevel(int level) {
    return UNBUILT;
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
