#include "ui/info/UITime.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(UITime)

void UITime::In(delegate_InFinished callback) {
    UNBUILT;
}
void UITime::Out(delegate_OutFinished callback) {
    UNBUILT;
}
