#include "ui/shops/cooking/UIMarketChefItemBox.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIMarketChefItemBox)

void UIMarketChefItemBox::init(DAO::Cocina_ingrediente_tienda& stock,
                               const DAO::Cocina_ingrediente_data& ingredient) {
    UNBUILT;
}
void UIMarketChefItemBox::prepareUI() {
    UNBUILT;
}
void UIMarketChefItemBox::refreshAmount() {
    UNBUILT;
}
void UIMarketChefItemBox::ChangeState(itemState state) {
    UNBUILT;
}
void UIMarketChefItemBox::ButtonPressed() {
    UNBUILT;
}
