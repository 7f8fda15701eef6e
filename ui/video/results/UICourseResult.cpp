#include "ui/video/results/UICourseResult.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT_FROM(UICourseResult, UIGenericScreen, effectDuration, effectPeriod)

std::int64_t UICourseResult::yid;

void UICourseResult::OnButtonClose() {
    UNBUILT;
}
void UICourseResult::In(delegate_InFinished callback) {
    UNBUILT;
}
void UICourseResult::Out(delegate_OutFinished callback) {
    UNBUILT;
}
void UICourseResult::FillData() {
    UNBUILT;
}
