#include "ui/collections/UICollectionModaSetInfo.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UICollectionModaSetInfo)

void UICollectionModaSetInfo::Init(UICollectionModaSet& parent, DAO::Moda_set& set) {
    UNBUILT;
}
void UICollectionModaSetInfo::initialize() {
    UNBUILT;
}
void UICollectionModaSetInfo::InitializePhoto() {
    UNBUILT;
}
void UICollectionModaSetInfo::OnOK() {
    UNBUILT;
}
void UICollectionModaSetInfo::CloseScreen() {
    UNBUILT;
}
void UICollectionModaSetInfo::OpenSellMenu() {
    UNBUILT;
}
