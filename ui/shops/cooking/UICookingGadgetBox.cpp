#include "ui/shops/cooking/UICookingGadgetBox.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UICookingGadgetBox)

void UICookingGadgetBox::init(const DAO::Cocina_utensilio_data& utensilio) {
    UNBUILT;
}
void UICookingGadgetBox::prepareUI() {
    UNBUILT;
}
void UICookingGadgetBox::ChangeState(itemState state) {
    UNBUILT;
}
void UICookingGadgetBox::ButtonPressed() {
    UNBUILT;
}
