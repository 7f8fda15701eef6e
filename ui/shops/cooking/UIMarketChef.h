// The Honest Onion: ingredients by the piece, until the stall is empty. They are in the pantry at once.
#pragma once
#include "ui/shops/UIGenericShop.h"

namespace DAO {
struct Cocina_ingrediente_data;
}  // namespace DAO
class UIMarketChefItemBox;

class UIMarketChef : public UIGenericShop {
public:
    void Awake() override;
    void FillShop() override;
    void IngredientItemSelected(const DAO::Cocina_ingrediente_data& ingredient, UIMarketChefItemBox& box);
};
