#include "services/startup/SceneQualtyChanger.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/World.h"
#include "services/seasons/GetSeasonDates.h"

using namespace platform;

COMPONENT(SceneQualtyChanger, seasonDates)

void SceneQualtyChanger::Start() {
    StartRoutine(Wait());
}

Routine SceneQualtyChanger::Wait() {
    co_await Seconds(4);
    const Ref<GetSeasonDates> dates = seasonDates;
    co_await Until([dates] { return !dates || dates->IsCompleted; });
    World::Get().LoadScene("splashscreen");
}
