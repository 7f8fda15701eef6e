// Pixel Barn: the games that are on sale today, for the player's consoles, for all, or for one.
#pragma once
#include <vector>

#include "simulation/shops/gaming/GamingGameLibraryDAO.h"
#include "ui/shops/UIGenericShop.h"

namespace platform {
class DropDown;
}  // namespace platform
class UIGameItemBox;

class UIAmazingOnShop : public UIGenericShop {
public:
    void InitShop(UIWebShopScreen& webShop) override;
    void FillShop() override;
    void GameItemSelected(DAO::Gaming_game& game, UIGameItemBox& box);
    void OnAlt();  // opens the list of consoles

    GamingGameLibraryDAO::ESortBy sortby = GamingGameLibraryDAO::ESortBy::None;

    // ---- Set by its template.
    platform::Ref<platform::DropDown> amazingOnConsole;

    void Awake() override;
    void OnEnable() override;

private:
    std::vector<int> ChosenPlatforms() const;  // none: all

    std::vector<int> ddnConsoleItems_;  // the platforms of the options after "My consoles" and "All"
};
