/*
 * Opens and closes with no steps of its own: In reports back as soon as the base class returns,
 * and Out leaves the report to the base class.
 */
#include "ui/framework/UILoadingScreen.h"

#include "platform/scene/ComponentType.h"

COMPONENT_FROM(UILoadingScreen, UIGenericScreen)

void UILoadingScreen::In(delegate_InFinished callback) {
    UIGenericScreen::In({});
    if (callback) callback();
}
void UILoadingScreen::Out(delegate_OutFinished callback) {
    UIGenericScreen::Out(std::move(callback));
}
