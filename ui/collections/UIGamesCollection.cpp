#include "ui/collections/UIGamesCollection.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"

COMPONENT(UIGamesCollection)

void UIGamesCollection::In(delegate_InFinished callback) {
    UNBUILT;
}
void UIGamesCollection::Out(delegate_OutFinished callback) {
    UNBUILT;
}
void UIGamesCollection::FillData() {
    UNBUILT;
}
platform::Routine UIGamesCollection::IterateShelfContent() {
    UNBUILT;
    co_return;
}
UICollectionGameInfo* UIGamesCollection::GetBoxItem(std::int64_t id, int position) {
    return UNBUILT;
}
void UIGamesCollection::OnTab(platform::Ref<platform::SceneObject> tab) {
    UNBUILT;
}
void UIGamesCollection::RBClick() {
    UNBUILT;
}
void UIGamesCollection::LBClick() {
    UNBUILT;
}
void UIGamesCollection::OnButtonClose() {
    UNBUILT;
}
void UIGamesCollection::OnButtonStore() {
    UNBUILT;
}
void UIGamesCollection::OnButtonCreate(UICollectionGameInfo& box) {
    UNBUILT;
}
void UIGamesCollection::OnButtonSell() {
    UNBUILT;
}
