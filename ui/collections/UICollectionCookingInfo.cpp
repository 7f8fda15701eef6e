#include "ui/collections/UICollectionCookingInfo.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UICollectionCookingInfo)

void UICollectionCookingInfo::Init(UICookingCollection& parent, DAO::Cocina_receta& receta) {
    UNBUILT;
}
void UICollectionCookingInfo::initialize() {
    UNBUILT;
}
void UICollectionCookingInfo::InitializePhoto() {
    UNBUILT;
}
void UICollectionCookingInfo::OnOK() {
    UNBUILT;
}
void UICollectionCookingInfo::CloseScreen() {
    UNBUILT;
}
void UICollectionCookingInfo::OpenSellMenu() {
    UNBUILT;
}
