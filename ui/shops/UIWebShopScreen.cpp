#include "ui/shops/UIWebShopScreen.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"

COMPONENT(UIWebShopScreen)

UIWebShopScreen::StoreType UIWebShopScreen::directOpenStore = StoreType::None;

void UIWebShopScreen::In(delegate_InFinished callback) {
    UNBUILT;
}
void UIWebShopScreen::Out(delegate_OutFinished callback) {
    UNBUILT;
}
void UIWebShopScreen::CustomFillData() {
    UNBUILT;
}
void UIWebShopScreen::ShowShop(StoreType shop) {
    UNBUILT;
}
bool UIWebShopScreen::ShopEnabled(StoreType shop) const {
    return UNBUILT;
}
bool UIWebShopScreen::ShopActive(StoreType shop) const {
    return UNBUILT;
}
platform::SceneObject* UIWebShopScreen::InstantiateNewShop(StoreType shop) {
    return UNBUILT;
}
void UIWebShopScreen::HideAll() {
    UNBUILT;
}
void UIWebShopScreen::HideStoreIcon(platform::Ref<platform::SceneObject> icon) {
    UNBUILT;
}
void UIWebShopScreen::BlockStore(StoreType shop) {
    UNBUILT;
}
UIGenericShop* UIWebShopScreen::getCurrentGenericShop() const {
    return UNBUILT;
}
void UIWebShopScreen::OnButtonClose() {
    UNBUILT;
}
void UIWebShopScreen::OnButtonBack() {
    UNBUILT;
}
void UIWebShopScreen::OnButtonHome() {
    UNBUILT;
}
void UIWebShopScreen::OnButtonForward() {
    UNBUILT;
}
void UIWebShopScreen::OnCancel() {
    UNBUILT;
}
void UIWebShopScreen::SearchBarEndEdit(const std::string& text) {
    UNBUILT;
}
void UIWebShopScreen::ClearAllCarts() {
    UNBUILT;
}
