#include "ui/info/profile/UICourseItem.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UICourseItem)

void UICourseItem::SetData(std::string title, int level, std::string duration, std::int64_t Ppoints,
                           const std::vector<UICorusesScreen::AttributeCourse>& attributes,
                           bool isModaTutorialActive, bool courseStarted, float realCoursePrice,
                           bool buttonInteractable, std::int64_t id, OnButtonClick callback) {
    UNBUILT;
}
void UICourseItem::UpdatePrice() {
    UNBUILT;
}
void UICourseItem::ButtonClick() {
    UNBUILT;
}
