#include "world/atmosphere/DayToNight.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(DayToNight, colorAmbient, ambientIntensity, skipDayTime)

bool DayToNight::isNight() {
    return UNBUILT;
}
void DayToNight::Start() {
    UNBUILT;
}
void DayToNight::Update() {
    UNBUILT;
}
void DayToNight::LateUpdate() {
    UNBUILT;
}
