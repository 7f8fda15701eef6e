// Asks the maker's server for this year's season dates.
#pragma once
#include "platform/core/Routine.h"
#include "platform/scene/Component.h"

class GetSeasonDates : public platform::Component {
public:
    bool IsCompleted = false;  // with or without an answer
    void Awake() override;

private:
    // Seconds: over before the maker's name is, so nobody waits for it.
    static constexpr float timeLimit = 3.5f;
    platform::Routine Ask();
};
