#include "ui/fashion/album/UIModaOutfitList.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIModaOutfitList)

void UIModaOutfitList::Init() {
    UNBUILT;
}
void UIModaOutfitList::CreateOutfit(DAO::Moda_set& set) {
    UNBUILT;
}
void UIModaOutfitList::AddItem(UIModaOutfitListItem& item) {
    UNBUILT;
}
void UIModaOutfitList::RemoveItem(std::int64_t id) {
    UNBUILT;
}
void UIModaOutfitList::ResetOutfits() {
    UNBUILT;
}
