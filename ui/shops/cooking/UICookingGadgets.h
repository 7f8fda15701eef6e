// Clang!: kitchen tools. The good ones need a good chef's desk.
#pragma once
#include "ui/shops/UIGenericShop.h"

namespace DAO {
struct Cocina_utensilio_data;
}  // namespace DAO
class UICookingGadgetBox;

class UICookingGadgets : public UIGenericShop {
public:
    void Awake() override;
    void FillShop() override;
    void UtensilioItemSelected(const DAO::Cocina_utensilio_data& utensilio, UICookingGadgetBox& box);
};
