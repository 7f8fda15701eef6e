// Bobbin House: workbenches, a tab for each kind. One on the desk's places, in the best level that one owns.
#pragma once
#include "ui/shops/UIGenericShop.h"

namespace DAO {
struct Moda_shop_data;
}  // namespace DAO
class UIFashionWorkersShopItemBox;

class UIFashionWorkers : public UIGenericShop {
public:
    void Awake() override;
    void FillShop() override;
    void ResetFilter() override;
    void SetFilter(int f);  // 0: all; else ModaShopDAO::WorkshopType + 1

private:
    void SetWorkshopSpecifications(UIFashionWorkersShopItemBox& box) const;
    void CheckProductRequirements(UIFashionWorkersShopItemBox& box) const;
    void ItemSelected(const DAO::Moda_shop_data& product);
};
