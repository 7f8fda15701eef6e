#include "ui/hud/menus/UICircularMenu.h"

#include "platform/core/Unbuilt.h"
#include "platform/render/Picture.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UICircularMenu)

void UICircularMenu::Create(const std::vector<MenuData>& items, OnItemClicked callback,
                            platform::Ref<TObject> owner, std::shared_ptr<platform::Picture> forcedIcon) {
    UNBUILT;
}
void UICircularMenu::Release() {
    UNBUILT;
}
void UICircularMenu::ItemClicked(int id) {
    UNBUILT;
}
void UICircularMenu::OnHideMenu() {
    UNBUILT;
}
void UICircularMenu::OnCancelContextual() {
    UNBUILT;
}
void UICircularMenu::Awake() {
    UNBUILT;
}
void UICircularMenu::OnEnable() {
    UNBUILT;
}
void UICircularMenu::OnDisable() {
    UNBUILT;
}
