#include "ui/fashion/catwalk/UIModaMiniGameWearingItem.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIModaMiniGameWearingItem)

void UIModaMiniGameWearingItem::Init(DAO::Cloth_item& cloth_base) {
    UNBUILT;
}
void UIModaMiniGameWearingItem::clothClicked(int num) {
    UNBUILT;
}
void UIModaMiniGameWearingItem::setSpriteResult(int num) {
    UNBUILT;
}
platform::Routine UIModaMiniGameWearingItem::DelayNextSelectedCloth() {
    UNBUILT;
    co_return;
}
void UIModaMiniGameWearingItem::SelectedClothBox() {
    UNBUILT;
}
void UIModaMiniGameWearingItem::DefaultScreen() {
    UNBUILT;
}
