#include "ui/fashion/closet/UIClothHover.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIClothHover)

void UIClothHover::Fill(const DAO::Cloth_item& item, const std::vector<const DAO::Cloth_item*>& equipped) {
    UNBUILT;
}
void UIClothHover::Reset() {
    UNBUILT;
}
UIClothHoverAttribute* UIClothHover::GetAttribute() {
    return UNBUILT;
}
