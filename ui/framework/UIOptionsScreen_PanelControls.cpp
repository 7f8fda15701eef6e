#include "ui/framework/UIOptionsScreen_PanelControls.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/SceneObject.h"

COMPONENT(UIOptionsScreen_PanelControls, switchJoycon, switchPro, ps4, xbox, pcMouse)

void UIOptionsScreen_PanelControls::Init() {
    UNBUILT;
}
void UIOptionsScreen_PanelControls::Show() {
    UNBUILT;
}
void UIOptionsScreen_PanelControls::Hide() {
    UNBUILT;
}
void UIOptionsScreen_PanelControls::UpdatePanelsvisibility() {
    UNBUILT;
}
