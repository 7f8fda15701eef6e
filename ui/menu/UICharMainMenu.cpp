#include "ui/menu/UICharMainMenu.h"

#include "platform/animation/Animator.h"
#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UICharMainMenu)

void UICharMainMenu::Start() {
    UNBUILT;
}
