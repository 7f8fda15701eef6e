// An ingredient at the market.
#pragma once
#include "ui/shops/UIGenericShopItemBox.h"

namespace DAO {
struct Cocina_ingrediente_data;
}  // namespace DAO
class UIWeight;

class UIMarketChefItemBox : public UIGenericShopItemBox {
public:
    void Fill(const DAO::Cocina_ingrediente_data& ingredient);
    void refreshAmount();

    // ---- Set by its template.
    platform::Ref<platform::Tag> stockText, soldOut, pantryText;
    platform::Ref<UIWeight> weight;

private:
    const DAO::Cocina_ingrediente_data* ingredientData = nullptr;
};
