// A game in the shop.
#pragma once
#include "ui/shops/UIGenericShopItemBox.h"

namespace DAO {
struct Gaming_game;
}  // namespace DAO

class UIGameItemBox : public UIGenericShopItemBox {
public:
    void Fill(const DAO::Gaming_game& game);
    void ShowOwnership(const DAO::Gaming_game& game);

    // ---- Set by its template.
    platform::Ref<platform::Image> imagePlatform, category;
    platform::Ref<platform::Label> textPlatform, textLaunchDate;
    platform::Ref<platform::Tag> trend;
};
