#include "ui/framework/UILoadingScreen.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(UILoadingScreen, UIGenericScreen)

void UILoadingScreen::In(delegate_InFinished callback) {
    UNBUILT;
}
void UILoadingScreen::Out(delegate_OutFinished callback) {
    UNBUILT;
}
