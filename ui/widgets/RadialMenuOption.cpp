#include "ui/widgets/RadialMenuOption.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Button.h"

COMPONENT(RadialMenuOption, button)

void RadialMenuOption::Init(const RadialMenu::MenuOption& data, OnButtonClicked callback) {
    UNBUILT;
}
void RadialMenuOption::buttonClicked() {
    UNBUILT;
}
