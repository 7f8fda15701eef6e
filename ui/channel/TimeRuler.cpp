#include "ui/channel/TimeRuler.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "platform/ui/Widget.h"

COMPONENT(TimeRuler, timeRuler, encargoFlag, movingFlag, staticFlag, day_width, offset)

void TimeRuler::Start() {
    UNBUILT;
}
void TimeRuler::Update() {
    UNBUILT;
}
