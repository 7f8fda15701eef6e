#include "ui/video/cards/UIAlbumPanel.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "ui/video/cards/UIAlbumItem.h"

COMPONENT(UIAlbumPanel, type)

void UIAlbumPanel::Fill() {
    UNBUILT;
}
void UIAlbumPanel::toggleChanged() {
    UNBUILT;
}
void UIAlbumPanel::updateVisibility() {
    UNBUILT;
}
UIAlbumSection* UIAlbumPanel::CreateNewSection() {
    return UNBUILT;
}
UIAlbumItem* UIAlbumPanel::CreateNewItem(UIAlbumSection& section) {
    return UNBUILT;
}
