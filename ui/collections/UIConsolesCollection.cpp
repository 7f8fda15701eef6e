#include "ui/collections/UIConsolesCollection.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIConsolesCollection)

void UIConsolesCollection::In(delegate_InFinished callback) {
    UNBUILT;
}
void UIConsolesCollection::Out(delegate_OutFinished callback) {
    UNBUILT;
}
void UIConsolesCollection::OnButtonShop() {
    UNBUILT;
}
void UIConsolesCollection::OnButtonClose() {
    UNBUILT;
}
