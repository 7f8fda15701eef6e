/*
 * Puts an option's icon and title on its button and answers each click with that option's id.
 */
#include "ui/widgets/RadialMenuOption.h"

#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/Button.h"

COMPONENT(RadialMenuOption, button)

void RadialMenuOption::Init(const RadialMenu::MenuOption& option, OnButtonClicked chosen) {
    data = option;
    callback = std::move(chosen);
    button->icon = data.icon;
    button->tooltip = data.title;
    // Comes last, as buttonClicked needs both the data and the callback.
    clicked_ = button->clicked.Subscribe([this] { buttonClicked(); });
}

void RadialMenuOption::buttonClicked() {
    if (callback) callback(data.id);
}
