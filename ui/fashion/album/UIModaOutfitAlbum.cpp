#include "ui/fashion/album/UIModaOutfitAlbum.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIModaOutfitAlbum)

void UIModaOutfitAlbum::In(delegate_InFinished callback) {
    UNBUILT;
}
void UIModaOutfitAlbum::Out(delegate_OutFinished callback) {
    UNBUILT;
}
void UIModaOutfitAlbum::OnClose() {
    UNBUILT;
}
void UIModaOutfitAlbum::ShowOutfitList() {
    UNBUILT;
}
void UIModaOutfitAlbum::ShowOutfitInformation(UIModaOutfitListItem& outfit) {
    UNBUILT;
}
void UIModaOutfitAlbum::UpdateState(EState state) {
    UNBUILT;
}
