// Furniture and decoration. Each thing is sold once, and comes in a parcel.
#pragma once
#include "ui/shops/UIGenericShop.h"

namespace DAO {
struct Decoration_item;
}  // namespace DAO

class UIIdeaShop : public UIGenericShop {
public:
    void FillShop() override;
    void ItemSelected(const DAO::Decoration_item& deco, UIGenericShopItemBox& box);
};
