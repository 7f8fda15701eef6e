#include "ui/hud/people/UIBoxCourseStatus.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UIBoxCourseStatus)

void UIBoxCourseStatus::Show(std::int64_t vidstarId) {
    UNBUILT;
}
void UIBoxCourseStatus::Hide() {
    UNBUILT;
}
void UIBoxCourseStatus::Start() {
    UNBUILT;
}
void UIBoxCourseStatus::Update() {
    UNBUILT;
}
