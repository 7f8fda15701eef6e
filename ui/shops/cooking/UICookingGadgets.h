// Kitchen utensils.
#pragma once
#include "ui/shops/UIGenericShop.h"

namespace DAO {
struct Cocina_utensilio_data;
}  // namespace DAO
class UICookingGadgetBox;

class UICookingGadgets : public UIGenericShop {
public:
    int activeFilter = -1;  // UtensilioDAO::UtensilioUso
    void FillShop() override;
    void FillUtensilios();
    void OnFilter(int index);
    void UtensilioItemSelected(const DAO::Cocina_utensilio_data& utensilio, UICookingGadgetBox& box);
    UICookingGadgetBox* GetUtensilioItemBox();
    void OnUtensiliosPurchaseClicked();
};
