// Thread Emergency: ribbons and powders by the piece, backdrops once.
#pragma once
#include "ui/shops/UIGenericShop.h"

namespace DAO {
struct Moda_shop_data;
}  // namespace DAO
class UISilverThimbleShopItemBox;

class UISilverThimble : public UIGenericShop {
public:
    void Awake() override;
    void FillShop() override;
    void ResetFilter() override;
    void SetFilter(int f);  // 0: all; 1: supplies; 2: backdrops

private:
    void ShowState(const DAO::Moda_shop_data& product, UISilverThimbleShopItemBox& box) const;
    void ItemSelected(const DAO::Moda_shop_data& product, UISilverThimbleShopItemBox& box);
};
