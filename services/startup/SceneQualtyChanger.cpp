#include "services/startup/SceneQualtyChanger.h"

#include "platform/core/Unbuilt.h"
#include "platform/scene/ComponentType.h"
#include "services/seasons/GetSeasonDates.h"

COMPONENT(SceneQualtyChanger, seasonDates)

void SceneQualtyChanger::Start() {
    UNBUILT;
}
platform::Routine SceneQualtyChanger::Wait() {
    return UNBUILT;
}
