#include "ui/fashion/album/UIModaMakeupCollection.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIModaMakeupCollection)

void UIModaMakeupCollection::In(delegate_InFinished callback) {
    UNBUILT;
}
void UIModaMakeupCollection::Out(delegate_OutFinished callback) {
    UNBUILT;
}
void UIModaMakeupCollection::FillData() {
    UNBUILT;
}
void UIModaMakeupCollection::CloseButton() {
    UNBUILT;
}
