#include "ui/collections/UISongsCollection.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"

COMPONENT(UISongsCollection)

void UISongsCollection::In(delegate_InFinished callback) {
    UNBUILT;
}
void UISongsCollection::Out(delegate_OutFinished callback) {
    UNBUILT;
}
void UISongsCollection::FillData() {
    UNBUILT;
}
platform::Routine UISongsCollection::IterateShelfContent() {
    UNBUILT;
    co_return;
}
UICollectionSongInfo* UISongsCollection::GetBoxItem(std::int64_t id, int position) {
    return UNBUILT;
}
void UISongsCollection::OnTab(platform::Ref<platform::SceneObject> tab) {
    UNBUILT;
}
void UISongsCollection::RBClick() {
    UNBUILT;
}
void UISongsCollection::LBClick() {
    UNBUILT;
}
void UISongsCollection::OnButtonClose() {
    UNBUILT;
}
void UISongsCollection::OnButtonStore() {
    UNBUILT;
}
void UISongsCollection::OnButtonCreate(UICollectionSongInfo& box) {
    UNBUILT;
}
void UISongsCollection::OnButtonSell() {
    UNBUILT;
}
void UISongsCollection::OnButtonLicense() {
    UNBUILT;
}
