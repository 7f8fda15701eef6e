// The fashion shop: workshops, backdrops and what one uses up.
#pragma once
#include <cstdint>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "data/Link.h"
#include "platform/core/Enum.h"

namespace platform {
class Picture;
}  // namespace platform
namespace DAO {
struct Cloth_color;
struct Moda_makeup_data;
struct Moda_shop_data;
struct Moda_shop_owned;
}  // namespace DAO
enum class PuchaseState : int;

class ModaShopDAO {
public:
    ENUM_IN_CLASS(ShopType, int, workshop, chroma, consumable)
    ENUM_IN_CLASS(WorkshopType, int, none = -1, desk, sewing, dyeing, makeup, hairdress)
    ENUM_IN_CLASS(WorkshopName, int, desk_slot_0, desk_slot_1, desk_slot_2, desk_slot_3, sewing_slot_1,
                  sewing_slot_2, sewing_slot_3, sewing_slot_4, dyeing_slot_1, dyeing_slot_2, dyeing_slot_3,
                  dyeing_slot_4, makeup_level_1, makeup_level_2, makeup_level_3, makeup_level_4,
                  hairdress_level_1, hairdress_level_2, hairdress_level_3, hairdress_level_4)
    using Product = DAO::Link<const DAO::Moda_shop_data>;
    using Products = std::vector<const DAO::Moda_shop_data*>;
    using Colors = std::vector<const DAO::Cloth_color*>;
    using Sprite = std::shared_ptr<platform::Picture>;

    // ---- What there is.
    static const Products& GetAllProducts();
    static Products GetProductsOfSubType(std::string_view name);
    static Products GetAllConsumables();
    static Product GetProductById(std::int64_t id);
    static Product GetProductByName(std::string_view name);
    static std::string GetProductName(std::string_view product);
    static Sprite GetProductImage(const DAO::Moda_shop_data& product);
    static Sprite GetAtrezzoChromaImage(const DAO::Moda_shop_data& prop);
    static std::string GetHouseRequirement(const DAO::Moda_shop_data& product);  // empty: on sale here
    static int GetProductPrice(const DAO::Moda_shop_data& product, bool applyTalents);

    // ---- What the player has.
    static void createLibrary();  // what one begins with
    static DAO::Link<DAO::Moda_shop_owned> GetProductOwned(std::int64_t id);
    static Products GetOwnedProducts();
    static bool IsOnItsWay(const DAO::Moda_shop_data& product);
    static void PurchaseProduct(const DAO::Moda_shop_data& product, int position);
    static void PurchaseConsumable(const DAO::Moda_shop_data& product, int amount);
    static int GetConsumableAmount(const DAO::Moda_shop_data& product);
    static Products GetCosmetics(const DAO::Moda_makeup_data& makeup);  // one of each is used up
    static bool CanPayMakeupConsumables(const DAO::Moda_makeup_data* makeup);
    static void PayMakeupUseConsmeticCost(const DAO::Moda_makeup_data* makeup);
    static void GiveBackCosmetics(const DAO::Moda_makeup_data* makeup);
    static void SetProductOwnedState(std::int64_t id, PuchaseState state);
    static void SetProductCompleted(std::int64_t id);
    static void SellProduct(std::int64_t id);

    // ---- Workshops: the desk has room for 1 to 4 others.
    static Product GetWorkshop(WorkshopName name);
    static WorkshopType GetWorkshopType(const DAO::Moda_shop_data& product);
    static Product GetWorkshopOwned(WorkshopType type);
    static Product GetPhysicalWorkshopOwned(WorkshopType type) { return GetWorkshopOwned(type); }
    static Products GetPhysicalOwnedTalleres();
    static int GetWorkshopLevel(WorkshopType type);
    static bool HasDiscoveredWorkshop(WorkshopType type);  // ever owned one
    static int GetDeskMaxSlots(std::string_view name);
    static bool CanPurchaseWorkshop(std::string_view name);
    static int SearchFreeWorkshopPosition(const DAO::Moda_shop_data& product);

    // ---- What a level of a workshop brings.
    static int GetSewingNumClothesByWorkshopLevel(int level);
    static int GetMaxClothCreateModaSet();
    static int GetNumberOfMakeUpAvailableByMakeUpLevel(int level);
    static int GetNumberOfHairsAvailableByHairdresserLevel(int level);
    static Colors GetColorsThatComeWith(const DAO::Moda_shop_data& workshop);  // of dyes, or of hair
    static Colors FillDyeingColorsFromWorkshopLevelToLow(int level, int onlyEditor);
    static Colors FillDyeingColorsHigherThanWorkshopLevel(int level, int onlyEditor);
    static Colors FillHairColorsFromWorkshopLevelToLow(int level, int onlyEditor);
    static Colors FillHairColorsHigherThanWorkshopLevel(int level, int onlyEditor);
};
