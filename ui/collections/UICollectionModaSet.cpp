#include "ui/collections/UICollectionModaSet.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"

COMPONENT(UICollectionModaSet)

void UICollectionModaSet::In(delegate_InFinished callback) {
    UNBUILT;
}
void UICollectionModaSet::Out(delegate_OutFinished callback) {
    UNBUILT;
}
void UICollectionModaSet::FillData() {
    UNBUILT;
}
platform::Routine UICollectionModaSet::IterateShelfContent() {
    UNBUILT;
    co_return;
}
UICollectionModaSetInfo* UICollectionModaSet::GetBoxItem(std::int64_t id, int position) {
    return UNBUILT;
}
void UICollectionModaSet::OnTab(platform::Ref<platform::SceneObject> tab) {
    UNBUILT;
}
void UICollectionModaSet::RBClick() {
    UNBUILT;
}
void UICollectionModaSet::LBClick() {
    UNBUILT;
}
void UICollectionModaSet::OnButtonClose() {
    UNBUILT;
}
void UICollectionModaSet::OnButtonStore() {
    UNBUILT;
}
void UICollectionModaSet::OnButtonCreate(UICollectionModaSetInfo& box) {
    UNBUILT;
}
void UICollectionModaSet::OnButtonSell() {
    UNBUILT;
}
