// Asks the maker's server for this year's season dates.
#pragma once

#include "platform/core/Routine.h"
#include "platform/scene/Component.h"

class GetSeasonDates : public platform::Component {
public:
    bool IsCompleted = false;
    void Awake() override;

private:
    platform::Routine Ask();
};
