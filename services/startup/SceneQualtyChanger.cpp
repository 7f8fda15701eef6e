#include "services/startup/SceneQualtyChanger.h"

#include "platform/scene/ComponentType.h"
#include "platform/scene/World.h"
#include "services/seasons/GetSeasonDates.h"
#include "services/settings/GameSettings.h"

using namespace platform;

COMPONENT(SceneQualtyChanger, seasonDates)

void SceneQualtyChanger::Start() {
    GameSettings::LoadSavedSettings();
    StartRoutine(GameSettings::ApplyGraphicsSettings());  // full screen from the first picture on
    StartRoutine(Wait());
}

Routine SceneQualtyChanger::Wait() {
    co_await Seconds(4);
    const Ref<GetSeasonDates> dates = seasonDates;
    co_await Until([dates] { return !dates || dates->IsCompleted; });
    World::Get().LoadScene("splashscreen");
}
