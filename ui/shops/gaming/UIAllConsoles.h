// Pad Palace: consoles and tablets, each with its share of the market.
#pragma once
#include "platform/core/Enum.h"
#include "ui/shops/UIGenericShop.h"

namespace DAO {
struct Gaming_platform;
}  // namespace DAO

class UIAllConsoles : public UIGenericShop {
public:
    ENUM_IN_CLASS(FilterType, int, Consoles, Old_Mobiles, Tablets)
    FilterType activeFilter = FilterType::Consoles;

    void FillShop() override;
    void FillConsoles();
    void ConsoleItemSelected(const DAO::Gaming_platform& platform, UIGenericShopItemBox& box);

    void Awake() override;
};
