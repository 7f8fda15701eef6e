#include "ui/fashion/album/UIModaMakeupCollectionBox.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIModaMakeupCollectionBox)

void UIModaMakeupCollectionBox::Init(UIModaMakeupCollection& parent, const DAO::Moda_makeup_data& makeup,
                                     bool available) {
    UNBUILT;
}
void UIModaMakeupCollectionBox::DefaultScreen() {
    UNBUILT;
}
void UIModaMakeupCollectionBox::FillSetBox() {
    UNBUILT;
}
