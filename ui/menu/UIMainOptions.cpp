#include "ui/menu/UIMainOptions.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(UIMainOptions, UIMainScreen)

void UIMainOptions::ButtonGame() {
    UNBUILT;
}
void UIMainOptions::OnCancel() {
    UNBUILT;
}
