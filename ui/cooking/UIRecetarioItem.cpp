#include "ui/cooking/UIRecetarioItem.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIRecetarioItem)

void UIRecetarioItem::Init(DAO::Cocina_receta& receta) {
    UNBUILT;
}
void UIRecetarioItem::DefaultUI() {
    UNBUILT;
}
void UIRecetarioItem::FillData() {
    UNBUILT;
}
platform::Colour UIRecetarioItem::ShowQuality(int quality) const {
    return UNBUILT;
}
