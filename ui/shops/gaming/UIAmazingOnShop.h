// Games.
#pragma once
#include "ui/shops/UIGenericShop.h"

namespace DAO {
struct Gaming_game;
}  // namespace DAO
class UIGameEditionBox;
class UIGameItemBox;
class UIWebShopScreen;

class UIAmazingOnShop : public UIGenericShop {
public:
    void InitShop(UIWebShopScreen& webShop) override;
    void FillShop() override;
    void FillAmazinOn();
    void SelectGamesSortNone();
    void SelectGamesSortVentas();
    void SelectGamesSortEstrellas();
    void SelectGamesSortDate();
    void OnDropdownConsoleChanged();
    void OnAlt();
    void GameItemSelected(DAO::Gaming_game& game, UIGameEditionBox& box);
    UIGameItemBox* GetGameItemBox();
    void ReturnGameBoxToPool(UIGameItemBox& box);
};
