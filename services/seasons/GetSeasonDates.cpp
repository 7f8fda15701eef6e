#include "services/seasons/GetSeasonDates.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"

COMPONENT(GetSeasonDates)

void GetSeasonDates::Awake() {
    UNBUILT;
}
platform::Routine GetSeasonDates::Ask() {
    return UNBUILT;
}
