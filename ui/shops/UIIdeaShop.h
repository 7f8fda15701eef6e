// Decoration.
#pragma once
#include "ui/shops/UIGenericShop.h"

namespace DAO {
struct Decoration_item;
}  // namespace DAO
class UIGenericShopItemBox;

class UIIdeaShop : public UIGenericShop {
public:
    void FillShop() override;
    void FillIdea();
    void ItemSelected(const DAO::Decoration_item& deco, UIGenericShopItemBox& box);
    UIGenericShopItemBox* GetItemBox();
};
