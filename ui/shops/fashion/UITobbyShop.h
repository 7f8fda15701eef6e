// Clothes, brand by brand.
#pragma once
#include "ui/shops/UIGenericShop.h"

namespace DAO {
struct Cloth_item;
}  // namespace DAO
class UITobbyShopItemBox;
class UIWebShopScreen;

class UITobbyShop : public UIGenericShop {
public:
    int filter = -1;  // ClothType; -1: all; below: the mixed selection
    int brandNumber = 0;
    void InitShop(UIWebShopScreen& webShop) override;
    void FillShop() override;
    void ResetFilter() override;
    void backClicked() override;
    void FillBrandPanel();
    void SelectBrand(int brandnumber);
    void FillTobby();
    void SetFilter(int i);
    void ChangeCurrentTab(int tab);
    void OnDropdownConsoleChanged();
    void ItemSelected(DAO::Cloth_item& cloth, UITobbyShopItemBox& box);
    void OnTabRight();
    void OnTabLeft();
    void OnAlt();
    void OnTobbyPurchaseClicked() {}
    UITobbyShopItemBox* GetItemBox();
};
