// The second scene: waits a moment, and for the season dates.
#pragma once

#include "platform/core/Ref.h"
#include "platform/core/Routine.h"
#include "platform/scene/Component.h"

class GetSeasonDates;

class SceneQualtyChanger : public platform::Component {
public:
    platform::Ref<GetSeasonDates> seasonDates;
    void Start() override;

private:
    platform::Routine Wait();
};
