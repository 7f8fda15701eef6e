#include "ui/widgets/UIPopupList.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/widgets/DropDown.h"

COMPONENT(UIPopupList, list, default_text)

void UIPopupList::SetData(std::vector<UIPopupItemData> newData) {
    UNBUILT;
}
void UIPopupList::OpenPopup() {
    UNBUILT;
}
void UIPopupList::Awake() {
    UNBUILT;
}
void UIPopupList::ItemClicked(int place) {
    UNBUILT;
}
