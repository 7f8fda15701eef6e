#include "ui/menu/UIMainPanelSlot.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/scene/PointerEvent.h"
#include "platform/scene/SceneObject.h"
#include "platform/ui/widgets/Button.h"

COMPONENT(UIMainPanelSlot)

void UIMainPanelSlot::Fill(UIMainLoad& uiParent, platform::Ref<platform::SceneObject> container,
                           std::string filename, platform::Ref<UIPopupAlert> popup,
                           OnGameDeleted deleteCallback) {
    UNBUILT;
}
void UIMainPanelSlot::FillEmpty() {
    UNBUILT;
}
void UIMainPanelSlot::OnButtonLoadClicked() {
    UNBUILT;
}
void UIMainPanelSlot::OnDelete() {
    UNBUILT;
}
void UIMainPanelSlot::OnPointerEnter(platform::PointerEvent& event) {
    UNBUILT;
}
void UIMainPanelSlot::OnPointerExit(platform::PointerEvent& event) {
    UNBUILT;
}
