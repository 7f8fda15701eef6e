// Asks the maker's server for this year's season dates.
#pragma once
#include "platform/core/Routine.h"
#include "platform/scene/Component.h"

class GetSeasonDates : public platform::Component {
public:
    bool IsCompleted = false;  // with or without an answer
    void Awake() override;

private:
    static constexpr float timeLimit = 10;  // seconds; then the game goes on with the dates it knows
    platform::Routine Ask();
};
