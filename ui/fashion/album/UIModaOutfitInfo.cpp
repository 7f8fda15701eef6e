#include "ui/fashion/album/UIModaOutfitInfo.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIModaOutfitInfo)

void UIModaOutfitInfo::Init(UIModaOutfitListItem& outfit) {
    UNBUILT;
}
void UIModaOutfitInfo::CreateCloth(DAO::Cloth_item& cloth) {
    UNBUILT;
}
void UIModaOutfitInfo::AddItem(UIModaOutfitInfoItem& item) {
    UNBUILT;
}
void UIModaOutfitInfo::RemoveItem(std::int64_t id) {
    UNBUILT;
}
void UIModaOutfitInfo::ResetClothes() {
    UNBUILT;
}
