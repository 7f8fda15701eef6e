// The party on The Slow Swan, among the best-known stars.
#pragma once
#include <optional>

#include "world/places/PlaceEvent.h"

class Barco : public PlaceEvent {
public:
    platform::Routine cSetup() override;
    std::optional<float> SecondsPerDay() const override;

    Node goStore;  // the stall of the black market
};
