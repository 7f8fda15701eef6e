// Computers, phones and what belongs to them.
#pragma once
#include "ui/shops/UIGenericShop.h"

namespace DAO {
struct Technology_item;
}  // namespace DAO
class UIGenericShopItemBox;

class UINewejjShop : public UIGenericShop {
public:
    int filter = -1;  // TechnologyDAO::PCParts; -1: everything
    void FillShop() override;
    void ResetFilter() override;
    void FillNewejj();
    void SetFilter(int i);
    void OnDropdownConsoleChanged();
    void ItemSelected(const DAO::Technology_item& tech, UIGenericShopItemBox& box);
    UIGenericShopItemBox* GetItemBox();
};
