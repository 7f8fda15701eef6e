#include "ui/collections/UICookingCollection.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"

COMPONENT(UICookingCollection)

void UICookingCollection::In(delegate_InFinished callback) {
    UNBUILT;
}
void UICookingCollection::Out(delegate_OutFinished callback) {
    UNBUILT;
}
void UICookingCollection::FillData() {
    UNBUILT;
}
platform::Routine UICookingCollection::IterateShelfContent() {
    UNBUILT;
    co_return;
}
UICollectionCookingInfo* UICookingCollection::GetBoxItem(std::int64_t id, int position) {
    return UNBUILT;
}
void UICookingCollection::OnTab(platform::Ref<platform::SceneObject> tab) {
    UNBUILT;
}
void UICookingCollection::RBClick() {
    UNBUILT;
}
void UICookingCollection::LBClick() {
    UNBUILT;
}
void UICookingCollection::OnButtonClose() {
    UNBUILT;
}
void UICookingCollection::OnButtonStore() {
    UNBUILT;
}
void UICookingCollection::OnButtonCreate(UICollectionCookingInfo& box) {
    UNBUILT;
}
void UICookingCollection::OnButtonSell() {
    UNBUILT;
}
