// Cosmetics and backdrops for a fashion channel.
#pragma once
#include "ui/shops/UIGenericShop.h"

namespace DAO {
struct Moda_shop_data;
}  // namespace DAO
class UIGenericShopItemBox;
class UISilverThimbleShopItemBox;

class UISilverThimble : public UIGenericShop {
public:
    int filter = 0;  // 0: all; 1: cosmetics; 2: backdrops
    void FillShop() override;
    void ResetFilter() override;
    void FillSilverThimble();
    void SetFilter(int f);
    void ItemSelected(const DAO::Moda_shop_data& product, UIGenericShopItemBox& box,
                      UISilverThimbleShopItemBox& specificBox);
    UISilverThimbleShopItemBox* GetItemBox();
};
