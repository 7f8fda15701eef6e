#include "ui/fashion/album/UIModaOutfitListItem.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Button.h"

COMPONENT(UIModaOutfitListItem)

std::int64_t UIModaOutfitListItem::GetOutfitId() const {
    return UNBUILT;
}
void UIModaOutfitListItem::FillData() {
    UNBUILT;
}
void UIModaOutfitListItem::OnOpenUIOutfitInformation() {
    UNBUILT;
}
void UIModaOutfitListItem::Init(DAO::Moda_set& set, UIModaOutfitAlbum* album,
                                std::function<void()> callback) {
    UNBUILT;
}
