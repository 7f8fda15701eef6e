#include "ui/widgets/RadialMenu.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/Widget.h"
#include "platform/ui/widgets/Icon.h"
#include "platform/ui/widgets/Label.h"

COMPONENT(RadialMenu, centerImage, titleSelection, menu, optionsContainer, optionPrefab, arrow, radius)

void RadialMenu::showMenu(const std::vector<MenuOption>& options, OnOptionSelected selectCallback,
                          float angle_offset) {
    UNBUILT;
}
void RadialMenu::hideMenu() {
    UNBUILT;
}
void RadialMenu::OnCancel() {
    UNBUILT;
}
void RadialMenu::Start() {
    UNBUILT;
}
void RadialMenu::OnEnable() {
    UNBUILT;
}
void RadialMenu::OnDisable() {
    UNBUILT;
}
void RadialMenu::Update() {
    UNBUILT;
}
