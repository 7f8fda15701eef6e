// Workshops for a fashion channel.
#pragma once
#include "ui/shops/UIGenericShop.h"

namespace DAO {
struct Moda_shop_data;
}  // namespace DAO
class UIFashionWorkersShopItemBox;

class UIFashionWorkers : public UIGenericShop {
public:
    int filter = 0;  // 0: all; else ModaShopDAO::WorkshopType + 1
    void FillShop() override;
    void ResetFilter() override;
    void FillFashionWorkers();
    void SetFilter(int f);
    void ItemSelected(const DAO::Moda_shop_data& product, UIFashionWorkersShopItemBox& box);
    UIFashionWorkersShopItemBox* GetItemBox();
};
