#include "ui/shops/cooking/UICookingGadgets.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(UICookingGadgets, UIGenericShop)

void UICookingGadgets::FillShop() {
    UNBUILT;
}
void UICookingGadgets::FillUtensilios() {
    UNBUILT;
}
void UICookingGadgets::OnFilter(int index) {
    UNBUILT;
}
void UICookingGadgets::UtensilioItemSelected(const DAO::Cocina_utensilio_data& utensilio,
                                             UICookingGadgetBox& box) {
    UNBUILT;
}
UICookingGadgetBox* UICookingGadgets::GetUtensilioItemBox() {
    return UNBUILT;
}
void UICookingGadgets::OnUtensiliosPurchaseClicked() {
    UNBUILT;
}
