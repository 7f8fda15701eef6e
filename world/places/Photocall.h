// The red carpet before a film and after a launch party. The clock stands still there.
#pragma once
#include <optional>

#include "world/places/PlaceEvent.h"

class Photocall : public PlaceEvent {
public:
    platform::Routine cSetup() override;
    std::optional<float> SecondsPerDay() const override { return {}; }
    void OnPlayerExitPhotocall();

protected:
    bool IsRedCarpet() const override { return true; }
};
