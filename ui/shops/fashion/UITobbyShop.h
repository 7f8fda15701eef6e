// Clothes: first the fashion houses, then what one of them sells. A garment is in the wardrobe at once.
#pragma once
#include <cstdint>
#include <vector>

#include "ui/shops/UIGenericShop.h"

namespace platform {
class DropDown;
class Label;
}  // namespace platform
namespace DAO {
struct Cloth_item;
struct Moda_brand;
}  // namespace DAO
enum class ModaStyle : int;

class UITobbyShop : public UIGenericShop {
public:
    void InitShop(UIWebShopScreen& browser) override { webShop_ = &browser; }
    void FillShop() override;  // the houses
    void backClicked() override { FillShop(); }
    void SelectBrand(const DAO::Moda_brand& brand);
    void ItemSelected(const DAO::Cloth_item& cloth, UIGenericShopItemBox& box);

    // ---- Set by its template. After the first, a tab is named after the ClothType that it shows.
    platform::Ref<platform::SceneObject> brandsPanel, filters;
    platform::Ref<platform::DropDown> styleChoice;
    platform::Ref<platform::Label> heading;  // the shop, or the house one is in

    void Awake() override;

private:
    void AddBrandTile(const DAO::Moda_brand& brand);
    void ShowPage(bool isBrand);
    void FillTobby();
    void ShowGarment(const DAO::Cloth_item& cloth, UIGenericShopItemBox& box);

    UIWebShopScreen* webShop_ = nullptr;  // it outlives its shops
    std::int64_t brandNumber_ = 0;
    std::vector<ModaStyle> styles_;  // of the choice, after "all"
};
