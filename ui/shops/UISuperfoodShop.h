// Food for the fridge.
#pragma once
#include "ui/shops/UIGenericShop.h"

namespace DAO {
struct Food_data;
}  // namespace DAO
class UIGenericShopItemBox;

class UISuperfoodShop : public UIGenericShop {
public:
    static constexpr int maxStock = 10;  // pieces of each
    void FillShop() override;
    void FillSuperfood();
    void ItemSelected(const DAO::Food_data& food, UIGenericShopItemBox& box);
    void OnSuperfoodPurchaseClicked();
    UIGenericShopItemBox* GetItemBox();
};
