// Parts for the computer that one sits at, phones and green screens: what one has, and the next better one.
#pragma once
#include "ui/shops/UIGenericShop.h"

namespace DAO {
struct Technology_item;
}  // namespace DAO

class UINewejjShop : public UIGenericShop {
public:
    int filter = -1;  // TechnologyDAO::PCParts; -1: everything
    void FillShop() override;
    void ResetFilter() override;
    void SetFilter(int model);
    void ItemSelected(const DAO::Technology_item& tech, UIGenericShopItemBox& box);

    platform::Ref<platform::SceneObject> chromaFilter;

    void Awake() override;
};
