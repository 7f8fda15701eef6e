#include "ui/fashion/album/UIModaOutfitInfoItem.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIModaOutfitInfoItem)

std::int64_t UIModaOutfitInfoItem::GetClothId() const {
    return UNBUILT;
}
void UIModaOutfitInfoItem::Init(DAO::Cloth_item& cloth) {
    UNBUILT;
}
void UIModaOutfitInfoItem::FillData() {
    UNBUILT;
}
