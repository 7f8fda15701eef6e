// Food by the piece. It is in the fridge at once.
#pragma once
#include "ui/shops/UIGenericShop.h"

namespace DAO {
struct Food_data;
}  // namespace DAO

class UISuperfoodShop : public UIGenericShop {
public:
    void FillShop() override;
    void ItemSelected(const DAO::Food_data& food, UIGenericShopItemBox& box);
};
